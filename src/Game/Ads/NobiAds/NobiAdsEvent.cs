/*
 * Carries one message from the native side: an id that says what happened, and a payload without a
 * fixed type. NobiAdsWrapper.OnEvent finds the NobiAdsKind whose First to Last range holds the id,
 * then cuts the kind's name from the enum name, so the order, the numbers and the spelling of the
 * members all matter.
 */
namespace Wumbles.Ads;

/// <summary>Something that the native side of the ads has told.</summary>
/// <param name="data">Its text, unchanged.</param>
public sealed record NobiAdsEvent(NobiAdsEvent.EventId id, object? data)
{
    public enum EventId
    {
        INTERSTITIAL_LOADED = 0,
        INTERSTITIAL_OPENED = 1,
        INTERSTITIAL_CLICKED = 2,
        INTERSTITIAL_CLOSED = 3,
        INTERSTITIAL_NOFILL = 4,
        INTERSTITIAL_ERROR = 5,
        INTERSTITIAL_CACHED = 6,
        INTERSTITIAL_VIDEO_LOADED = 7,
        INTERSTITIAL_VIDEO_OPENED = 8,
        INTERSTITIAL_VIDEO_CLOSED = 9,
        INTERSTITIAL_VIDEO_COMPLETED = 10,
        INTERSTITIAL_VIDEO_CLICKED = 11,
        INTERSTITIAL_VIDEO_NOFILL = 12,
        INTERSTITIAL_VIDEO_ERROR = 13,
        INTERSTITIAL_VIDEO_CACHED = 14,
        REWARDED_VIDEO_LOADED = 15,
        REWARDED_VIDEO_OPENED = 16,
        REWARDED_VIDEO_CLOSED = 17,
        REWARDED_VIDEO_COMPLETED = 18,
        REWARDED_VIDEO_CLICKED = 19,
        REWARDED_VIDEO_NOFILL = 20,
        REWARDED_VIDEO_ERROR = 21,
        REWARDED_VIDEO_CACHED = 22,
        PLAYABLE_LOADED = 23,
        PLAYABLE_OPENED = 24,
        PLAYABLE_CLOSED = 25,
        PLAYABLE_COMPLETED = 26,
        PLAYABLE_CLICKED = 27,
        PLAYABLE_NOFILL = 28,
        PLAYABLE_ERROR = 29,
        PLAYABLE_CACHED = 30,
        /// <summary>
        /// Panels say SHOW and CLICK where the other kinds say OPENED and CLICKED, so the wrapper
        /// has cases for both spellings.
        /// </summary>
        PANEL_LOADED = 31,
        PANEL_SHOW = 32,
        PANEL_CLICK = 33,
        PANEL_NOFILL = 34,
        PANEL_ERROR = 35,
        PODUCTION_APP_ID_REQUEST = 36,
        CONVERSION_MODEL_UPDATE = 37,
        LOGGED_MESSAGE = 38,
    }
}
