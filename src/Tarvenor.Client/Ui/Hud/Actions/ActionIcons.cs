/*
 * Derives the picture path of an action from its enum name, unless the table of exceptions has
 * another name for it.
 */
namespace Tarvenor.Ui.Hud.Actions;

/// The picture of each action. Most bear the name of the action.
static class ActionIcons
{
    static readonly Dictionary<UiActionButtonType, string> s_renamed = new()
    {
        [UiActionButtonType.CreateBuilding] = "buildingCreate",
        [UiActionButtonType.UpgradeBuilding] = "buildingUpgrade",
        [UiActionButtonType.DestroyBuilding] = "buildingDestruct",
        [UiActionButtonType.MoveBuilding] = "movemode",
        [UiActionButtonType.VisitBuilding] = "buildingVisit",
        [UiActionButtonType.AllianceRally] = "alliancesRally",
    };

    /// <summary>
    /// CreateBuilding gives "action/m_buildingCreate" from the table, and Mails gives
    /// "action/m_mails" from its name. Renaming an enum member therefore changes its path.
    /// </summary>
    public static string Of(UiActionButtonType type) => $"action/m_{s_renamed.GetValueOrDefault(type) ?? LowerFirst(type.ToString())}";

    static string LowerFirst(string name) => char.ToLowerInvariant(name[0]) + name[1..];
}
