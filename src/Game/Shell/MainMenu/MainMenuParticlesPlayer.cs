/*
 * While enabled, answers each celebration request from a MainMenuRow with a burst of stars.
 */
namespace Wumbles.Shell;

/// <summary>Throws stars from a card that is celebrated.</summary>
public sealed class MainMenuParticlesPlayer : Component, IUsesPictures
{
    public required ParticleTemplate HighlighterParticles { get; init; }

    public void ListPictures(PictureNeeds needs) => HighlighterParticles.Effect.ListPictures(needs);

    protected override void OnEnabled() => MainMenuRow.OnParticlesRequest += PlayParticlesAtCard;

    protected override void OnDisabled() => MainMenuRow.OnParticlesRequest -= PlayParticlesAtCard;

    /// <summary>
    /// The centre is taken from the card's local frame and turned into a world position, so it
    /// holds wherever the row has scrolled.
    /// </summary>
    public void PlayParticlesAtCard(UiRect card) =>
        ParticlesPlayer.PlayParticlesSimple(HighlighterParticles, card.Node.ToWorld(card.Local.Center.WithZ(0)), card.Node);
}
