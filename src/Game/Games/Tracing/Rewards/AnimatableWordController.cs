namespace Activities.Tracing;

/// <summary>Shows what begins with the finished letter, picture and word, while both are said.</summary>
public sealed class AnimatableWordController : Component
{
    private const float InitialDelay = 0.2f;
    private const float WordAppearingDelay = 0.85f;
    private const float WordAppearingDuration = 0.5f;
    private const float WordDisappearingDuration = 0.3f;
    private const float PostWordDisappearDelay = 0.6f;
    private const float WordDisplayingDuration = 2;
    private const float SoundDelay = 0.1f;
    private const float PictureSize = 1.9f;
    private const float FloatHeight = 0.12f;
    private const float FloatSeconds = 1.4f;

    private Tween tweenSequence;
    private Tween floating;

    public required Label Text { get; init; }

    public required SpriteRenderer Picture { get; init; }

    /// <summary>The picture floats above it.</summary>
    public required Node Shadow { get; init; }

    /// <summary>Between a letter and its word.</summary>
    public required SoundClip? WordLike { get; init; }

    public void HideWord()
    {
        tweenSequence.Stop();
        floating.Stop();
        Node.Active = false;
    }

    public void AnimateWord(TracingWordData wordData, LetterName letter, Action onWordGone, Action onVisualsComplete)
    {
        HideWord();
        Node.Active = true;
        SetWordLooks(wordData);
        Say(wordData, letter);
        Picture.Node.Y = 0;
        Picture.Node.Scale = Text.Node.Scale = Shadow.Scale = Vector3.Zero;
        floating = Picture.Node.MoveYTo(FloatHeight, FloatSeconds, Ease.InOutSine).Loop(Cycle.Yoyo);
        tweenSequence = Motion.Sequence(
            Motion.Pause(InitialDelay),
            Motion.Together(
                Picture.Node.ScaleTo(PictureSize, WordAppearingDuration, Ease.OutBack),
                Shadow.ScaleTo(1, WordAppearingDuration, Ease.OutBack),
                Text.Node.ScaleTo(1, WordAppearingDuration, Ease.OutBack)),
            Motion.Pause(WordAppearingDelay - InitialDelay - WordAppearingDuration + WordDisplayingDuration),
            Motion.Together(
                Picture.Node.ScaleTo(0, WordDisappearingDuration, Ease.InBack),
                Shadow.ScaleTo(0, WordDisappearingDuration, Ease.InBack),
                Text.Node.ScaleTo(0, WordDisappearingDuration, Ease.InBack)),
            Motion.Call(onWordGone),
            Motion.Pause(PostWordDisappearDelay)).Play(onVisualsComplete);
    }

    /// <summary>The letter keeps its own colour in the word.</summary>
    private void SetWordLooks(TracingWordData wordData)
    {
        Text.Text = $"<color={FillColor.Of(wordData.RelatedWord[0]).Base}>{wordData.RelatedWord[0]}</color>{wordData.RelatedWord[1..]}";
        Text.Color = wordData.WordFontColor;
        Picture.Sprite = wordData.Picture;
    }

    private void Say(TracingWordData wordData, LetterName letter)
    {
        NarrationRequests.StopCurrentVoiceOver();
        NarrationRequests.StopCurrentNarration();
        NarrationRequests.AnnounceLetterAlphabet(letter, withDelay: true, InitialDelay, () =>
            NarrationRequests.RequestNarration(WordLike, onComplete: () =>
                NarrationRequests.AnnounceLetterAlphabetWord(wordData.WordSound, withDelay: true, SoundDelay)));
    }
}
