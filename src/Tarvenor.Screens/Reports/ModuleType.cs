/*
 * Numbers the modules from 0 without gaps, so that Count, which must stay last, equals the number
 * of real modules.
 */
namespace Tarvenor.Ui.Screens.Reports;

/// <summary>The modules that reports consist of.</summary>
public enum ModuleType
{
    Resources = 0,
    ContinuousEvent = 1,
    PowerComposition = 2,
    Parties = 3,
    PartiesDetails = 4,
    Participant = 5,
    Modifiers = 6,
    RewardList = 7,
    ScheduledEvent = 8,
    DemolishDetails = 9,
    DestroyedDetails = 10,
    ConstructedDetails = 11,
    AllianceBuildingTarget = 12,
    Count = 13,
}
