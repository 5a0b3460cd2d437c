namespace Wumbles.Characters;

/// <summary>Two magnets that have found each other. Their pictures go into the places "icon-top" and "icon-bottom".</summary>
public class MagnetRobotWorldSpineController : WorldSpineAnimationsPlayer<MagnetRobotSpineAnimationsMixType, MagnetRobotSpineAnimationName>;
