/*
 * Shows a rocking question numeral and a wondering Wumble before a round's guests arrive. Add
 * builds both hidden, and Ask shows them and starts the Wonder routine. That routine waits for the
 * narrator, lets the cake recount its rows and then calls Answer; a tap gets there sooner through
 * Giggle. Answer reports back through onAsked and sends the thinker off to the right, from where
 * ComeBack fetches it later.
 */
namespace Activities.NumbersParty;

/// <summary>How many will come now? Nobody has to answer; who says it aloud is proud.</summary>
public sealed class PartyQuestion : Component
{
    /// <summary>How long it takes to make room for the answer.</summary>
    public const float TipSeconds = 0.4f;

    private const int ShadowOrder = -3; // behind the numeral
    private const int MostHeads = 3;
    private const float SecondsUntilAsked = 1.3f;
    private const float ThinkingSeconds = 2.5f;
    private const float RockAngle = 5;
    private const float RockSeconds = 0.9f;
    private const float RunSeconds = 1.6f;
    private const float ReturnSeconds = 0.9f;
    private const float DanceX = 1360;

    private Action? onAsked;
    /// <summary>
    /// Also tells whether the question is still open: Answer does nothing unless this routine is
    /// running.
    /// </summary>
    private Routine? asking;
    private Tween rocking;
    /// <summary>
    /// Shared by the run off the screen and the way back, so that one can stop the other.
    /// </summary>
    private Tween walk;

    public required AnimatableButton Button { get; init; }

    /// <summary>Wonders too. It isn't one of the guests.</summary>
    public required WumbleNPCAnimator Thinker { get; init; }

    /// <summary>
    /// A function, so the cake is looked up only when Wonder recounts it and need not exist when
    /// the question is built.
    /// </summary>
    public required Func<PartyCake> Cake { get; init; }

    public required NarratorPlayer Narrator { get; init; }

    /// <summary>On the lawn, while it rocks above.</summary>
    public required Node Shadow { get; init; }

    /// <summary>Of so many guests only these peep in, in world units from left to right. One can't count them, only wonder.</summary>
    public static IEnumerable<float> HeadsOf(int guests) => Enumerable.Range(0, Math.Min(MostHeads, guests - 1)).Select(static head => Props.At(930 + 250 * head, 0).X);

    public static PartyQuestion Add(Node scene, List<WumbleSkins> skins, NarratorPlayer narrator, Func<PartyCake> cake)
    {
        var node = scene.Add("Question", Props.At(1150, 940));
        node.Add("Picture", new(0, 3.3f, 0)).AddParts(Art.Games.NumbersParty.NumeralAsk); // it tips about its foot
        node.Add(new TreeRenderer { Order = -2 });
        node.Add(new BoxCollider { Offset = new(0, 3.3f), Size = new(4.2f, 6.4f) });
        var skin = Session.Current.Random.Pick(skins);
        // Changes the caller's list, so that guests picked from it later don't get the thinker's
        // skin.
        skins.Remove(skin);
        var thinker = scene.AddWumbleNpc("Thinker", skin, Props.At(1560, 940), height: 3.9f);
        AddShadow(thinker.Node, default, new(3.4f, 0.55f));
        thinker.Node.Active = node.Active = false;
        var shadow = AddShadow(scene, node.Position, new(4.4f, 0.7f));
        // Hidden by its size rather than switched off; Ask only has to let it grow.
        shadow.Scale = Vector3.Zero;
        return node.Add(new PartyQuestion { Shadow = shadow, Button = node.Add(new AnimatableButton { ClickSound = GenericSoundName.None }), Thinker = thinker, Cake = cake, Narrator = narrator });
    }

    public void Ask(Action onAsked)
    {
        this.onAsked = onAsked;
        Thinker.Node.Active = Node.Active = true;
        Node.Scale = Vector3.Zero;
        Node.ScaleTo(1, 0.5f, Ease.OutBack).Play();
        Shadow.ScaleTo(1, 0.5f, Ease.OutBack).Play();
        Thinker.Node.Scale = Vector3.Zero;
        Thinker.Node.ScaleTo(1, 0.5f, Ease.OutBack).Play();
        // Starts at one end of the swing, so that the yoyo runs evenly between -5 and 5 degrees.
        Node.Angle = -RockAngle;
        rocking = Node.TurnTo(RockAngle, RockSeconds, Ease.InOutSine).Loop(Cycle.Yoyo);
        Button.OnClick += Giggle;
        asking = Run(Wonder());
    }

    /// <summary>Here they come.</summary>
    public void Answer()
    {
        // Only the first answer counts, whether it comes from a tap or from Wonder. Before Ask the
        // routine is null, and that is turned away too.
        if (asking is not { IsRunning: true })
            return;
        asking.Stop();
        Button.OnClick -= Giggle;
        Button.IsInteractive = false;
        rocking.Stop();
        Node.ScaleTo(new Vector3(1, 0, 1), TipSeconds, Ease.InBack).Play(() => Node.Active = false);
        Shadow.ScaleTo(0, TipSeconds, Ease.InQuad).Play();
        // Called at once, while the numeral is still tipping; a caller that needs the room free
        // has to wait TipSeconds.
        onAsked?.Invoke();
        Thinker.PlayReaction(NPCResponseType.Success);
        var away = Session.MainCamera!.Outside(Direction.Right, 3);
        // The thinker is switched off after 2.2 seconds: 0.6 of pause, then 1.6 of running.
        walk = Motion.Sequence(
            Motion.Pause(0.6f),
            Motion.Call(() => Thinker.SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.RunRight, loop: true)),
            Thinker.Node.MoveXTo(away, RunSeconds, Ease.InQuad)).Play(() => Thinker.Node.Active = false);
    }

    /// <summary>Whoever wondered wants to dance with them, now that the lawn is free.</summary>
    public void ComeBack()
    {
        // The run off the screen may still be going and would pull against the way back.
        walk.Stop();
        Thinker.Node.Active = true;
        // It ran to 3 units beyond the edge. Bringing it to 1.5 at most shortens the unseen part
        // of the walk; if it had not got that far, it turns round where it is.
        Thinker.Node.X = MathF.Min(Thinker.Node.X, Session.MainCamera!.Outside(Direction.Right, 1.5f));
        Thinker.PlayWalkLeftAnimation();
        walk = Thinker.Node.MoveXTo(Props.At(DanceX, 0).X, ReturnSeconds, Ease.OutSine).Play(() => Thinker.PlayReaction(NPCResponseType.Success, loopReaction: true));
    }

    private static Node AddShadow(Node parent, Vector3 at, Vector2 size)
    {
        var shadow = parent.Add("Shadow", at);
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = size, Order = ShadowOrder });
        return shadow;
    }

    /// <summary>
    /// Waits 1.3 seconds, then frame by frame until the narrator is silent, so the recount isn't
    /// talked over. Three earlier rows take 1.35 seconds to recount, so the 2.5 for thinking
    /// decide; from six rows on, at 2.7, the recount would.
    /// </summary>
    private IEnumerator<Wait?> Wonder()
    {
        yield return Wait.Seconds(SecondsUntilAsked);
        while (Narrator.IsPlayingNarration)
            yield return null;
        var seconds = Cake().Recount();
        yield return Wait.Seconds(MathF.Max(seconds, ThinkingSeconds));
        Answer();
    }

    // Who can't wait needn't.
    private void Giggle()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Laugh"), volume: 0.5f);
        Answer();
    }
}
