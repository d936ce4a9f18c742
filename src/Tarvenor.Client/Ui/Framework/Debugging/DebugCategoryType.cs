/*
 * Gives each DebugCategory a subject to return from its Category property. The numbers are written
 * out, so reordering members changes no value. 0 to 26 are taken, and a new member needs a number
 * of its own.
 */
namespace Tarvenor.Ui.Framework.Debugging;

/// <summary>The subjects that a section of the debug window can have.</summary>
public enum DebugCategoryType
{
    AssetBundles = 0,
    Cheats = 1,
    Localization = 2,
    Log = 3,
    Profiler = 4,
    WorldMap = 5,
    City = 6,
    Monsters = 7,
    Guardians = 8,
    Network = 9,
    Rendering = 10,
    System = 11,
    Notifications = 12,
    GoogleSignIn = 13,
    Chat = 14,
    ContinuousEvents = 15,
    FeatureFlags = 16,
    EnergySaver = 17,
    Modifier = 18,
    LoadingIndicator = 19,
    PlayerPrefs = 20,
    Tutorial = 21,
    Payment = 22,
    Marches = 23,
    Alliance = 24,
    ThroneWars = 25,
    CRM = 26,
}
