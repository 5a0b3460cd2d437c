using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using Subscription.Auth;
using Subscription.Auth.AWS_Cognito;
using Wumbles.Game.Tests.Sdk;

namespace Wumbles.Game.Tests.Parents;

public sealed class AccountTests : ParentsTest
{
    private const string Password = "Blue\"Socks\\42";

    private void SignIn(string password)
    {
        Write("Email", "anna@example.com");
        Write("Password", password);
        Press("SignIn");
        WaitFor(() => Message.Length > 0);
    }

    [Fact]
    public void AnAccountOfAnotherComputerIsNotTakenForAWrongPassword()
    {
        OpenMenu();
        OpenArea();
        Press("Sign In");
        SignIn(Password);
        Assert.Equal("There is no account with this address on this computer.", Message);
    }

    [Fact]
    public void AnAccountLivesOnThisComputer()
    {
        OpenMenu();
        OpenArea();
        Press("Sign In");
        Press("Create an account");
        Press("Create");
        Assert.Equal("Please enter a valid email address format.", Message);
        Press("Close");
        Write("Email", "anna@example.com");
        Write("Password", Password);
        Write("Password again", "other");
        Press("Create");
        Assert.Equal("Passwords do not match.", Message);
        Press("Close");
        Write("Password again", Password);
        Press("Create");
        Assert.Equal("You must accept the Terms and Conditions to create an account.", Message);
        Press("Close");
        Press("I accept the terms of use");
        Press("Create");
        WaitFor(() => Message == "Your account is ready. You can sign in now.");
        Press("Close");

        Assert.Equal("ViewSignIn", Card);
        SignIn("wrong");
        Assert.Equal("Invalid credentials. Please check your email and password.", Message);
        Press("Close");
        Session.Clock.Calendar = () => DateTimeOffset.UtcNow.AddMinutes(1);
        SignIn(Password + "\u200B"); // it comes along when a password is copied from some pages
        Assert.Equal("You're signed in", Message);
        Press("Close");
        Assert.Equal("ViewParentsAreaNavigation", Card);

        Relaunch();
        OpenMenu();
        WaitFor(() => !Subscription.Database.DatabaseConnector.SilentSignInRunning);
        Assert.Equal((true, true), (AuthenticationData.SignedIn, AuthenticationData.EmailAdded));
        OpenArea();
        Press("Delete account");
        Write("Password", "wrong");
        Press("Delete");
        WaitFor(() => Message == "Invalid credentials. Please check your email and password.");
        Press("Close");
        Press("Delete account");
        Write("Password", Password);
        Press("Delete");
        WaitFor(() => Message == "Your account has been deleted successfully.");
        Assert.False(AuthenticationData.SignedIn);

        Assert.DoesNotContain(Session.LogBook.Latest, entry => entry.Story.Contains("Socks", StringComparison.Ordinal));
        Session.Dispose();
        Assert.DoesNotContain(Directory.GetFiles(Session.Options.DataFolder, "*", SearchOption.AllDirectories), file => File.ReadAllText(file).Contains("Socks", StringComparison.Ordinal));
    }

    /// <summary>What a real service may answer to the password, and then to its token.</summary>
    [Theory]
    [InlineData("""{"status":200,"payload":"{\"AuthenticationResult\":{\"AccessToken\":\"t\"}}"}""", """{"status":"OK","pseudoId":"p"}""", "")]
    [InlineData("""{"status":400,"error":"UserNotConfirmedException"}""", "", "Your account is not confirmed. Please check your email or phone for instructions.")]
    [InlineData("""{"status":200,"payload":"{\"ChallengeName\":\"SMS_MFA\"}"}""", "", "An unknown error occurred. Please try again.")]
    [InlineData("""{"status":200,"payload":"nonsense"}""", "", "An unknown error occurred. Please try again.")]
    [InlineData("<html>", "", "An unknown error occurred. Please try again.")]
    [InlineData("""{"status":200,"payload":"{\"AuthenticationResult\":{\"AccessToken\":\"t\"}}"}""", "nonsense", "An unknown error occurred. Please try again.")]
    [InlineData("""{"status":200,"payload":"{\"AuthenticationResult\":{\"AccessToken\":\"t\"}}"}""", """{"message":"maintenance"}""", "An unknown error occurred. Please try again.")]
    public void ARealServiceIsUnderstood(string toPassword, string toToken, string error)
    {
        using var server = new LoopbackServer(request => new(request.PathAndQuery == "/v2/awsAuthentication" ? toPassword : toToken));
        SdkSettings.Current = SdkSettings.Current with { AccountHost = server.Address };
        Start.Services(Session);
        Authentication.Start();
        (bool Success, string Error)? answer = null;
        AWSCognitoWrapper.Login("a@b.c", Password, (success, message) => answer = (success, message));
        WaitFor(() => answer != null);
        Assert.Equal((error.Length == 0, error.Length == 0 ? toToken : error), answer);
        Assert.Equal(error.Length == 0 ? "p" : "", AuthenticationData.PseudoID);
        Assert.Contains("USERNAME", server.Requests[0].Body);
    }

    [Fact]
    public void AServiceThatNeverAnswersHoldsNobodyUp()
    {
        using var server = new LoopbackServer(static _ => null);
        SdkSettings.Current = SdkSettings.Current with { AccountHost = server.Address };
        OpenMenu();
        OpenArea();
        Press("Sign In");
        Write("Email", "anna@example.com");
        Write("Password", Password);
        Press("SignIn");
        Session.StepFor(21);
        Assert.Equal("Sign in timed out. Please try again.", Message);
        Press("Close"); // the overlay has gone
        Assert.Equal("ViewSignIn", Card);
    }

    /// <summary>The account of a store, with what each service wants to know.</summary>
    [Theory]
    [InlineData(typeof(GoogleSignInWrapper), "/v2/signInWithGoogle", "device_id_singular=d&token=exchanged&project_id=&deviceId=d&country=XX")]
    [InlineData(typeof(SignInWithAppleWrapper), "/v2/signInWithApple", "device_id_singular=d&token=code&deviceId=d&country=XX")]
    [InlineData(typeof(LoginWithAmazonWrapper), "/v2/signInWithAmazon", "token=code&device_id_singular=d&project_id=&deviceId=d&country=XX")]
    public void AStoresAccountSignsIn(Type store, string path, string form)
    {
        using var server = new LoopbackServer(static request => new(request.PathAndQuery == "/v2/refreshGoogleToken" ? "exchanged" : """{"status":"OK","pseudoId":"p"}"""));
        SdkSettings.Current = SdkSettings.Current with { AccountHost = server.Address };
        Start.Services(Session);
        Authentication.DeviceID = "d";
        Authentication.Store = (StoreSignIn)Activator.CreateInstance(store, new Platform())!;
        Authentication.SignIn();
        WaitFor(static () => AuthenticationData.SignedIn);
        Assert.Equal((path, form), (server.Requests[^1].PathAndQuery, server.Requests[^1].Body));
        Assert.False(AuthenticationData.SignedInUsingEmail);
    }

    /// <summary>That the account service was out of reach is no reason to show the dialog again.</summary>
    [Theory]
    [InlineData(CredentialState.Authorized, 1, "token=known&")]
    [InlineData(CredentialState.Revoked, 2, "token=code&")]
    public void AKnownUserSeesOneDialog(CredentialState state, int dialogs, string token)
    {
        var isUp = false;
        using var server = new LoopbackServer(_ => isUp ? new("""{"status":"OK","pseudoId":"p"}""") : new("", 503));
        SdkSettings.Current = SdkSettings.Current with { AccountHost = server.Address };
        Start.Services(Session);
        Authentication.DeviceID = "d";
        var platform = new Platform { State = state };
        Authentication.Store = new SignInWithAppleWrapper(platform);
        Authentication.Start();
        Session.StepFor(0.1f);
        var failure = "";
        Authentication.UserSignedInFailed += message => failure = message;
        Authentication.SignIn();
        WaitFor(() => failure.Length > 0);
        isUp = true;
        Authentication.SignIn();
        WaitFor(static () => AuthenticationData.SignedIn);
        Assert.Equal(("Failed to sign in.", dialogs), (failure, platform.Dialogs));
        Assert.Contains(token, server.Requests[^1].Body, StringComparison.Ordinal);
        Authentication.SignOut();
        Authentication.SignIn();
        Assert.Equal(dialogs + 1, platform.Dialogs);
    }

    private sealed class Platform : IIdentityProvider
    {
        public CredentialState State { get; init; }

        public int Dialogs { get; private set; }

        public void SignIn(Action<IdentityAnswer> answer)
        {
            Dialogs++;
            answer(new("code", UserId: "ann"));
        }

        public void AskForState(string userId, Action<CredentialState, IdentityAnswer> answer) => answer(State, new(userId == "ann" ? "known" : ""));

        public void SignOut(Action<string> answer) => answer("");
    }

    [Fact]
    public void ALateAnswerSignsNobodyIn()
    {
        using var server = new LoopbackServer(request => new(request.PathAndQuery == "/v2/awsAuthentication"
            ? """{"status":200,"payload":"{\"AuthenticationResult\":{\"AccessToken\":\"t\"}}"}""" : """{"status":"OK","pseudoId":"p"}"""));
        SdkSettings.Current = SdkSettings.Current with { AccountHost = server.Address };
        Start.Services(Session);
        var answers = 0;
        AWSCognitoWrapper.Login("a@b.c", Password, (_, _) => answers++);
        Authentication.AbandonAttempt();
        WaitFor(() => answers > 0);
        Assert.False(AuthenticationData.SignedIn);
    }

    [Theory]
    [InlineData("""{"canLogin":false}""", 200, false)]
    [InlineData("""{"canLogin":true}""", 200, true)]
    [InlineData("", 500, true)] // out of reach: nothing is lost
    [InlineData("{}", 200, true)]
    [InlineData("""{"message":"maintenance"}""", 200, true)]
    [InlineData("<html>", 200, true)]
    public void TheServiceMayEndAnAccountAtAStart(string text, int status, bool staysSignedIn)
    {
        using var server = new LoopbackServer(_ => new(text, status));
        SdkSettings.Current = SdkSettings.Current with { AccountHost = server.Address };
        Start.Services(Session);
        (AuthenticationData.PseudoID, AuthenticationData.SignedIn) = ("p", true);
        Authentication.Start();
        WaitFor(() => server.Requests.Count > 0 && !Subscription.Database.DatabaseConnector.SilentSignInRunning);
        Assert.Equal(staysSignedIn, AuthenticationData.SignedIn);
        Assert.Matches("^device_id_singular=[0-9a-f]+&deviceId=.*&auth_provider=3&country=XX&platform=android&.*pseudoId=p&debug=True%3Bp%3BLOCAL_GOOGLE_PLAY", server.Requests[0].Body);
    }

    [Fact]
    public void AnAnswerAboutAnotherAccountEndsNone()
    {
        using var server = new LoopbackServer(static _ => new("""{"canLogin":false}"""));
        SdkSettings.Current = SdkSettings.Current with { AccountHost = server.Address };
        Start.Services(Session);
        (AuthenticationData.PseudoID, AuthenticationData.SignedIn) = ("p", true);
        Authentication.Start();
        WaitFor(() => Subscription.Database.DatabaseConnector.SilentSignInRunning);
        AuthenticationData.PseudoID = "q";
        WaitFor(() => server.Requests.Count > 0 && !Subscription.Database.DatabaseConnector.SilentSignInRunning);
        Assert.True(AuthenticationData.SignedIn);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("""{"status":"OK"}""", true)]
    [InlineData("""{"successfullyDeleted":true}""", true)]
    [InlineData("""{"status":"OK","successfullyDeleted":false}""", false)]
    [InlineData("""{"message":"Internal error"}""", false)]
    [InlineData("""{"status":"Invalid token"}""", false)]
    [InlineData("<html>", false)]
    public void OnlyTheRightAnswerMeansThatAnAccountIsDeleted(string text, bool isDeleted)
    {
        using var server = new LoopbackServer(_ => new(text));
        SdkSettings.Current = SdkSettings.Current with { AccountHost = server.Address };
        Start.Services(Session);
        Authentication.Start();
        bool? answer = null;
        Subscription.Database.DatabaseConnector.DeleteEmailPassAccount("t", success => answer = success);
        WaitFor(() => answer != null);
        Assert.Equal(isDeleted, answer);
    }

    private string AccountsFile => Path.Combine(Session.Options.DataFolder, "engine", "accounts.json");

    private void MakeAccount()
    {
        bool? answer = null;
        CognitoManager.SignUp("anna@example.com", Password, false, false, response => answer = response.Successfull);
        WaitFor(() => answer != null);
        Assert.True(answer);
    }

    [Fact]
    public void OneDamagedFileCostsNoAccountAndTwoAreNoWrongPassword()
    {
        OpenMenu();
        MakeAccount();
        foreach (var (damaged, message) in new[] { (AccountsFile, "You're signed in"), (AccountsFile.Replace(".", "_backup."), "The account on this computer can't be read. Please create it again.") })
        {
            File.WriteAllText(damaged, "[{");
            Relaunch();
            OpenMenu();
            OpenArea();
            Press("Sign In");
            SignIn(Password);
            Assert.Equal(message, Message);
            AuthenticationData.SignedIn = false;
        }
    }

    [Fact]
    public void ADamagedFileHoldsNobodyUpAndGoesWithTheNextAccount()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(AccountsFile)!);
        File.WriteAllText(AccountsFile, "[null]");
        OpenMenu();
        MakeAccount();
        Assert.True(File.Exists(AccountsFile + SafeFile.DamagedEnding));
        OpenArea();
        Press("Sign In");
        foreach (var (answer, isLeft) in new[] { ("Close", true), ("Confirm", false) })
        {
            Press("Forgot password?");
            Write("Email", "anna@example.com");
            Press("Remove");
            Assert.Equal("Remove the account anna@example.com? Your children and their levels stay.", Session.Scene.AllBelow<WarningWindow>().First().MessageText.Text);
            Press(answer);
            Assert.Equal(isLeft, File.ReadAllText(AccountsFile).Contains("anna@", StringComparison.Ordinal));
        }
        Assert.False(File.Exists(AccountsFile + SafeFile.DamagedEnding));
    }

    [Fact]
    public void AQuestionAboutAnAccountShowsNoChildsFace()
    {
        OpenMenu();
        MakeAccount();
        OpenArea();
        Press("AddChild");
        Write("Name", "Mia");
        Press("Done");
        Press("ProfileButton_Mia");
        Press("Delete");
        var face = Session.Scene.GetBelow<WarningWindow>()!.Picture.Node.Child("Furless")!;
        Assert.True(face.Active);
        Press("Confirm");
        Press("Sign In");
        Press("Forgot password?");
        Write("Email", "anna@example.com");
        Press("Remove");
        Assert.False(face.Active);
    }

    [Fact]
    public void EachQuestionBringsItsOwnButtons()
    {
        OpenMenu();
        (AuthenticationData.PseudoID, AuthenticationData.SignedIn) = ("p", true);
        OpenArea();
        Press("Sign In");
        Assert.Equal("Sign Out", Session.Scene.GetBelow<ConfirmationWindow>()!.ConfirmButtonText);
        Press("Confirm");
        Press("AddChild");
        Write("Name", "Mia");
        Press("Done");
        Press("ProfileButton_Mia");
        Press("Delete");
        Assert.Equal("Delete", Session.Scene.GetBelow<ConfirmationWindow>()!.ConfirmButtonText);
        Session.Input.PressKey(Key.Enter); // means "Back"
        Session.StepFor(0.5f);
        Assert.Equal("ViewEditChild", Card);
    }

    [Theory]
    [InlineData("a@b.c", true)]
    [InlineData(" a@b.c\u200B ", true)]
    [InlineData("a@bc", false)]
    [InlineData("a b@c.d", false)]
    [InlineData("a@@b.c", false)]
    [InlineData("@b.c", false)]
    [InlineData("Enter your email address", false)]
    public void AnAddressHasItsForm(string address, bool isValid) => Assert.Equal(isValid, EmailValidator.IsValid(address, out _));

    [Theory]
    [InlineData("********", "Password must be at least 8 characters long.")] // nothing was typed
    [InlineData("Ab1", "Password must be at least 8 characters long.")]
    [InlineData("ABCDEFGH", "Password must contain at least one lower & Uppercase letter.")]
    [InlineData("abcdefg1", "Password must contain at least one lower & Uppercase letter.")]
    [InlineData("Abcdefgh", "Password must contain at least one number.")]
    [InlineData("Äbcdefg1\u200B", "")]
    public void APasswordKeepsTheRules(string password, string fault)
    {
        var field = Session.Scene.AddCanvas("ui").AddUi("field", new(500, 90)).Add(new TextField());
        var mark = field.Node.AddUi("mark", new(10)).Add(new UiImage());
        var validator = field.Node.Add(new PasswordValidator { LengthCheckmark = mark, UpperCheckmark = mark, NumberCheckmark = mark, CheckmarkValidSprite = Art.Parents.MarkTick, CheckmarkInvalidSprite = Art.Parents.MarkOpen });
        validator.Initialize(field);
        Session.Step();
        field.Text = password;
        Assert.Equal(fault.Length == 0, validator.IsPasswordFormatValid(out var message));
        Assert.Equal(fault, message);
    }
}
