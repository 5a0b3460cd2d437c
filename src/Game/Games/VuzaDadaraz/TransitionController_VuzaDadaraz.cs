/*
 * Gives the laundry game's iris transition a type of its own and adds no behaviour.
 */
using Activities.Scenery;

namespace Activities.VuzaDadaraz;

public sealed class TransitionController_VuzaDadaraz : IrisTransition;
