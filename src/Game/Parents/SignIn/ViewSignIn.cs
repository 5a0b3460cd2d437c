/*
 * Signs a parent in by one of two ways that share one course: BeginSignIn shows the buffering
 * overlay, starts a time limit and hands the chosen way a callback for its answer. The field
 * answered holds the callback of the running attempt and is null when there is none, so it serves
 * both as the busy flag and as the mark by which late answers are told apart. An answer, the time
 * limit or the disabling of the view ends the attempt through EndSignIn. Success is passed on only
 * once the parent closes the message window.
 */
using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using Subscription.Auth;
using Subscription.Auth.AWS_Cognito;
using Subscription.BufferingScreen;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>Signs a parent in, with address and password or with the account of the store.</summary>
public sealed class ViewSignIn : BaseView
{
    private const string SUCCESS_TITLE = "<jump>Success!</jump>";
    private const string ERROR_TITLE = "<swing>Uh oh!</swing>";
    private const string SUCCESS_MESSAGE = "You're signed in";
    private const string COOLDOWN_MESSAGE = "Please wait a moment.";
    private const string SIGN_IN_TIMEOUT_MESSAGE = "Sign in timed out. Please try again.";
    private const float SIGN_IN_TIMEOUT_SEC = 20;
    private const float SUBMISSION_COOLDOWN_SEC = 1;

    /// <summary>
    /// Holds back only the sign-in button; the store button does not ask it.
    /// </summary>
    private readonly Cooldown cooldown = new(SUBMISSION_COOLDOWN_SEC);
    private Routine? signInRoutine;
    private Action<bool, string>? answered;

    public required EmailInputField EmailInputField { get; init; }

    public required PasswordInputField PasswordInputField { get; init; }

    /// <summary>With what lies around it; hidden where there is no store.</summary>
    public required Node StoreSection { get; init; }

    public required AnimatableButton BtnSignInWithStore { get; init; }

    public required AnimatableButton BtnCreateAccount { get; init; }

    public required AnimatableButton BtnForgotPassword { get; init; }

    public required MessageWindow MessageWindow { get; init; }

    public required ForgotPasswordWindow ForgotPasswordWindow { get; init; }

    /// <summary>The parent has read that it worked.</summary>
    public event Action? OnSignInSuccess;

    public event Action? OnCreateAccountRequested;

    private bool IsSigningIn => answered != null;

    public override void Initialize(Action onForwardActionTrigger, Action onBackAction, Action onViewCentered)
    {
        base.Initialize(onForwardActionTrigger, onBackAction, onViewCentered);
        StoreSection.Active = Authentication.Store != null;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        BtnCreateAccount.AddTriggerAction(RequestCreateAccount);
        BtnForgotPassword.AddTriggerAction(OpenForgotPassword);
        BtnSignInWithStore.AddTriggerAction(SignInWithStore);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        BtnCreateAccount.ResetCallbacks();
        BtnForgotPassword.ResetCallbacks();
        BtnSignInWithStore.ResetCallbacks();
        // With no attempt running the overlay is not this view's to hide, so it is left alone.
        if (!IsSigningIn)
            return;
        // Left in the middle: the routine is gone, and nobody else would take the overlay away.
        Authentication.AbandonAttempt();
        EndSignIn();
    }

    public override void EnableInteractivity()
    {
        base.EnableInteractivity();
        EmailInputField.IsInteractive = PasswordInputField.IsInteractive = true;
    }

    public override void DisableInteractivity()
    {
        base.DisableInteractivity();
        EmailInputField.IsInteractive = PasswordInputField.IsInteractive = false;
    }

    public override void ResetViewData()
    {
        EmailInputField.ResetInputField();
        PasswordInputField.ResetInputField();
    }

    /// <summary>The sign-in button.</summary>
    public override void TriggerActionForward()
    {
        if (!cooldown.IsOver)
        {
            MessageWindow.ShowMessage(ERROR_TITLE, COOLDOWN_MESSAGE);
            return;
        }
        cooldown.Begin();
        // BeginSignIn calls this at once, or not at all while another attempt runs, so the fields
        // are read as they stand at the press.
        BeginSignIn(answer => AWSCognitoWrapper.Login(EmailValidator.Clean(EmailInputField.InputText), PasswordValidator.Clean(PasswordInputField.InputText), answer));
    }

    private void OpenForgotPassword()
    {
        ForgotPasswordWindow.ShowMessage();
        if (EmailInputField.IsValid)
            ForgotPasswordWindow.EmailInputField.InputField.Text = EmailInputField.InputText; // nobody wants to write it twice
    }

    /// <summary>
    /// Both handlers are added before SignIn, so that even an immediate answer is heard. Whichever
    /// event comes first removes both, so one attempt answers once and leaves nothing behind for
    /// the next.
    /// </summary>
    private void SignInWithStore() => BeginSignIn(answer =>
    {
        Authentication.UserSignedInSuccessfully += Succeed;
        Authentication.UserSignedInFailed += Fail;
        Authentication.SignIn();

        void Succeed(string message, Subscription.Database.DataStructures.UserData data) => End(true, message);

        void Fail(string error) => End(false, error);

        void End(bool success, string message)
        {
            Authentication.UserSignedInSuccessfully -= Succeed;
            Authentication.UserSignedInFailed -= Fail;
            answer(success, message);
        }
    });

    /// <summary>
    /// Both ways come through here. The order matters: overlay, answered and time limit are all set
    /// before signIn runs, because an answer may come before signIn returns, and EndSignIn must
    /// then find them to undo.
    /// </summary>
    private void BeginSignIn(Action<Action<bool, string>> signIn)
    {
        if (IsSigningIn)
        {
            Log.Info("Already processing a sign in request. Please wait.");
            return;
        }
        BufferingScreenManager.Show();
        Action<bool, string> mine = null!;
        mine = (success, message) =>
        {
            // Each call makes its own closure, so the comparison tells attempts apart. If the
            // first times out after 20 seconds and a second begins, a late answer to the first
            // finds the second's callback here and is dropped, and the second keeps its overlay
            // and time limit.
            if (answered != mine)
            {
                Log.Info($"Login response [{success}] received, but ignored due to timeout.");
                return;
            }
            EndSignIn();
            if (success)
                ShowSuccess();
            else
                MessageWindow.ShowMessage(ERROR_TITLE, message);
        };
        answered = mine;
        signInRoutine = Run(GiveUpAfterAWhile());
        signIn(mine);
    }

    /// <summary>
    /// Runs only to its end if no answer came, since EndSignIn stops it otherwise. Clearing
    /// answered here is what makes a later answer count as late.
    /// </summary>
    private IEnumerator<Wait?> GiveUpAfterAWhile()
    {
        yield return Wait.RealSeconds(SIGN_IN_TIMEOUT_SEC);
        Authentication.AbandonAttempt();
        EndSignIn();
        MessageWindow.ShowMessage(ERROR_TITLE, SIGN_IN_TIMEOUT_MESSAGE);
    }

    private void EndSignIn()
    {
        // From here on the callback of this attempt is ignored, and a new attempt may begin.
        answered = null;
        signInRoutine?.Stop();
        BufferingScreenManager.Hide();
    }

    private void ShowSuccess()
    {
        // Added before the window opens, so that OnSignInSuccess follows its closing and not the
        // answer itself.
        MessageWindow.OnWindowClose += TellSuccess;
        MessageWindow.ShowMessage(SUCCESS_TITLE, SUCCESS_MESSAGE);
    }

    private void TellSuccess() => OnSignInSuccess?.Invoke();

    private void RequestCreateAccount() => OnCreateAccountRequested?.Invoke();
}
