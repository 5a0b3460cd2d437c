/*
 * Tells the two machines apart; Machine picks drawings, sounds and motions by it.
 */
namespace Activities.VuzaDadaraz;

public enum MachineType
{
    Washer = 0,
    Dryer = 1,
}
