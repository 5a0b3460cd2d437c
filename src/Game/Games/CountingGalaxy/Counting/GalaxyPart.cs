/*
 * Ties the shared activity part base to this activity's part names.
 */
namespace Activities.CountingGalaxy;

public abstract class GalaxyPart : ActivityPartBase<CountingGalaxyPartName>;
