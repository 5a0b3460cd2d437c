using Activities.Scenery;

namespace Activities.VadoZurez;

/// <summary>From the maze to the stage.</summary>
public sealed class VadoZurezTransitionController : IrisTransition;
