/*
 * The kinds of answer that WumbleNPCAnimator.PlayReaction translates into animation mixes.
 */
namespace Activities;

public enum NPCResponseType
{
    Success = 0,
    GoodChoice = 1,
    BadChoice = 2,
    Funny = 3,
}
