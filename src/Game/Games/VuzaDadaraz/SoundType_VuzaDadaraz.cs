/*
 * Lists the sounds of the laundry game. SoundData_VuzaDadaraz builds the path of a clip from a
 * member's name, not from its number, so whoever renames a member must rename its recording too.
 */
namespace Activities.VuzaDadaraz;

/// <summary>Each has a recording of its name.</summary>
public enum SoundType_VuzaDadaraz
{
    /// <summary>
    /// GetAudioClip makes no exception for it and would look for a clip called None.
    /// </summary>
    None = 0,
    SortingSocksCorrect = 1,
    SortingSocksWrong = 2,
    SortingCompleted = 3,
    MatchingCompleted = 4,
    WashingOpenWashingMachine = 5,
    WashingPickUpDirtyClothes = 6,
    WashingPlaceDirtyClothesIntoWashingMachine = 7,
    WashingCloseWashingMachine = 8,
    WashingOpenWashingMachineDrawer = 9,
    WashingPourWashingDetergent = 10,
    WashingCloseWashingMachineDrawer = 11,
    WashingTurningWashingMachineOn = 12,
    WashingMachineActive = 13,
    ClockTicking = 14,
    WashingFinished = 15,
    DryingPickUpWetClothes = 16,
    DryingPlaceWetClothesIntoDryer = 17,
    DryingCloseDryer = 18,
    DryingTurnDryerOn = 19,
    DryingDryerActive = 20,
    DryingDryerFinished = 21,
    DryingOpenDryer = 22,
    DryingCompleted = 23,
    SockMatchingDrawerHint = 24,
    SockMatchingDrawerPairFound = 25,
    SockMatchingDrawerClosed = 26,
}
