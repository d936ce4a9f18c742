/*
 * Turns a help request into a localised line for the rows of both help lists. A building task
 * without building data matches no case and gives null, like an unknown kind, so callers must
 * check the result.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.HelpRequestType;

namespace Tarvenor.Ui.Screens.Alliances.Helps;

/// <summary>Describes the task that a help request is about.</summary>
static class HelpTasks
{
    /// <summary>Returns null for a request of an unknown kind.</summary>
    public static string? Describe(Resp.HelpRequest request) => request switch
    {
        { type: HelpRequestType_HealingTask } => UiTextTools.Localize("base.alliances.help_request_healing"),
        { type: HelpRequestType_BuildingTask, building: { } building } => Describe(building),
        _ => null,
    };

    /// <summary>
    /// Names the level that the work leads to: a building at level 4 is described with 5, a new one
    /// at level 0 with 1. Demolition has a text without a level.
    /// </summary>
    static string Describe(Resp.Building building)
    {
        string name = UiTextTools.GetBuildingName(UiEnumHelper.Convert(building.buildingType));
        return building.cityBuildingState == Shr.CityBuildingState.CityBuildingState_DESTRUCTING
            ? UiTextTools.Fill("base.alliances.help_request_building_destruct", name)
            : UiTextTools.Fill("base.alliances.help_request_building", name, building.level + 1);
    }
}
