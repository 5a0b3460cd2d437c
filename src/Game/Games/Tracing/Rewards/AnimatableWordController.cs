namespace Activities.Tracing;

/// <summary>
/// The card that a finished letter wins: what begins with it, picture and word, while both are said. It stands in front of
/// the furniture, so that it is as easy to read in the kitchen as in space.
/// Its object is its foot.
/// </summary>
public sealed class AnimatableWordController : Component
{
    private const float InitialDelay = 0.2f;
    private const float WordAppearingDelay = 0.85f;
    private const float RiseSeconds = 0.3f;
    private const float SettleSeconds = 0.15f;
    private const float PictureSeconds = 0.4f;
    private const float WordDisplayingDuration = 2;
    private const float WordDisappearingDuration = 0.3f;
    private const float PostWordDisappearDelay = 0.6f;
    private const float SoundDelay = 0.1f;
    private const float PictureSize = 3.64f;
    private const float ActingReach = 0.18f; // hardly out of the card
    private const float FloatHeight = 0.1f;
    private const float FloatSeconds = 1.4f;
    private const float HalfWidth = 3.5f;
    private const float Size = 0.8f; // the arrow that leads on has room beside it
    private const int Order = 2; // the paw that points is before it

    private static readonly Vector3 foot = new(4, -4.44f, 0);
    private static readonly Vector3 picturePlace = new(0, 5.3f, 0);

    private Tween tweenSequence;
    private Tween floating;
    private Tween jump;
    private TracingWordData? word;
    private bool wasWordSaid;
    private Action? onWordGone;
    private Action? onVisualsComplete;

    public required SpriteRenderer Card { get; init; }

    public required SpriteRenderer Picture { get; init; }

    /// <summary>While the word is said, the picture does a little of what it says. Silently, so that one hears the word.</summary>
    public required PictureActor Actor { get; init; }

    /// <summary>The picture floats above it.</summary>
    public required Node Shadow { get; init; }

    public required WrittenWord Text { get; init; }

    /// <summary>Between a letter and its word.</summary>
    public required SoundClip? WordLike { get; init; }

    /// <summary>The collection, into which the card flies.</summary>
    public required Node Collection { get; init; }

    public static AnimatableWordController Add(Node scene, Node collection, SoundClip? wordLike)
    {
        var card = scene.Add("Word", foot);
        card.Active = false;
        card.Add("Ground").Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(9.6f, 0.8f), Order = Order - 1 });
        var shadow = card.Add("Shadow", new(0, 3.45f, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2.6f, 0.45f), Order = Order + 2 });
        var place = card.Add("PicturePlace", picturePlace);
        place.Add(new BoxCollider { Size = new(9, 8), Offset = new(0, -1.3f) }); // all of the card
        var stage = place.Add("Acting picture");
        var picture = stage.Add("Picture");
        var controller = card.Add(new AnimatableWordController
        {
            Card = card.Add("Card").Add(new SpriteRenderer { Order = Order }),
            Picture = picture.Add(new SpriteRenderer { Order = Order + 2 }),
            Actor = stage.Add(new PictureActor { Size = PictureSize, Reach = ActingReach }),
            Shadow = shadow,
            Text = card.Add("Text", new(0, 1.22f, 0)).Add(new WrittenWord { Order = Order + 2 }),
            WordLike = wordLike,
            Collection = collection,
        });
        place.Add(new AnimatableButton { ScaleOnPointerDown = false, ClickSound = GenericSoundName.Pop01 }).OnClick += controller.SayAgain;
        return controller;
    }

    public void HideWord()
    {
        tweenSequence.Stop();
        floating.Stop();
        jump.Stop();
        Actor.Stop();
        Text.Clear();
        Node.Active = false;
    }

    /// <param name="onWordGone">The card has flown into the collection.</param>
    public void AnimateWord(TracingWordData wordData, LetterName letter, Action onWordGone, Action onVisualsComplete)
    {
        HideWord();
        Node.Active = true;
        (this.onWordGone, this.onVisualsComplete) = (onWordGone, onVisualsComplete);
        SetWordLooks(wordData);
        Say(letter);
        Node.Position = foot;
        Node.Scale = new(Size, 0.01f, 1);
        Picture.Node.Position = default;
        Picture.Node.Scale = Shadow.Scale = Vector3.Zero;
        var size = PictureSize / MathF.Max(Picture.Sprite!.WorldSize.X, Picture.Sprite!.WorldSize.Y);
        floating = Picture.Node.MoveYTo(FloatHeight, FloatSeconds, Ease.InOutSine).Loop(Cycle.Yoyo);
        tweenSequence = Motion.Sequence(
            Node.ScaleTo(new Vector3(Size, 1.05f * Size, 1), RiseSeconds, Ease.OutSine),
            Motion.Call(Land),
            Motion.Together(
                Node.ScaleTo(Size, SettleSeconds, Ease.InOutSine),
                Picture.Node.ScaleTo(size, PictureSeconds, Ease.OutBack),
                Shadow.ScaleTo(1, PictureSeconds, Ease.OutBack)),
            Motion.Pause(WordAppearingDelay - RiseSeconds - PictureSeconds + WordDisplayingDuration)).Play(Leave);
    }

    private void Leave() => tweenSequence = Motion.Sequence(
        Motion.Together(
            Node.MoveTo(Session.MainCamera!.ScreenToWorld(Collection.Rect!.OnScreen.Center), WordDisappearingDuration, Ease.InSine),
            Node.ScaleTo(0.05f, WordDisappearingDuration, Ease.InSine)),
        Motion.Call(() => Node.Active = false),
        Motion.Call(() => onWordGone?.Invoke()),
        Motion.Pause(PostWordDisappearDelay)).Play(() => onVisualsComplete?.Invoke());

    private void SetWordLooks(TracingWordData wordData)
    {
        word = wordData;
        Picture.Sprite = wordData.Picture;
        Card.Sprite = FillColor.Of(wordData.RelatedWord[0]).Card is { } drawing ? (Sprite)drawing with { Pivot = new(0.5f, 0.025f) } : null;
    }

    private void Land()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Land"));
        foreach (var side in (int[])[-1, 1])
            ParticlesPlayer.PlayParticlesSimple(Effects.Dust, foot + new Vector3(side * HalfWidth, 0, 0));
        Text.Write(word!.RelatedWord, FillColor.Of(word.RelatedWord[0]), new(word.WordFontColor, word.WorldOutlineColor));
    }

    private void SayAgain()
    {
        jump.Complete();
        jump = Actor.Node.Parent!.PunchScale(new(0.12f), 0.5f, frequency: 4).Play();
        if (wasWordSaid) // first comes the letter
            SayWord();
    }

    private void SayWord()
    {
        wasWordSaid = true;
        Text.Hop();
        Actor.Play(word!.Act);
        NarrationRequests.AnnounceLetterAlphabetWord(word.WordSound, withDelay: true, SoundDelay);
    }

    private void Say(LetterName letter)
    {
        wasWordSaid = false;
        NarrationRequests.StopCurrentVoiceOver();
        NarrationRequests.StopCurrentNarration();
        NarrationRequests.AnnounceLetterAlphabet(letter, withDelay: true, InitialDelay, () =>
            NarrationRequests.RequestNarration(WordLike, onComplete: SayWord));
    }
}
