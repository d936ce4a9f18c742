/*
 * Holds a table, built once from BuildingTable, of what can be done with each building type in
 * each state. Define combines the common entries with the sets for enterable buildings and custom
 * actions, and GetActions picks the entry for a state. Custom actions are checked separately,
 * through CustomAction.IsSet.
 */
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Vocabulary.UiBuildingState;
using static Tarvenor.Vocabulary.UiBuildingType;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>Defines the actions of each building type in each state, and the dialog that a click opens.</summary>
public static class BuildingActionsDefinition
{
    /// <summary>
    /// One bit at the position of the state's enum value, matching the shift in CustomAction.IsSet.
    /// </summary>
    const int WHILE_IDLE = 1 << (int)Idle;

    /// <summary>Buildings with a screen of their own.</summary>
    static readonly HashSet<UiBuildingType> s_entered =
    [
        Barracks, Stronghold, Obelisk, Hospital, Sanctuary, TempleOfWar, TempleOfProtection, TempleOfWealth, Pit, Cage,
        Embassy, Watchtower, Marketplace,
    ];
    /// <summary>
    /// The feature flag is only stored here. IsSet reads it at each query, so the table need not be
    /// rebuilt when it changes.
    /// </summary>
    static readonly Dictionary<UiBuildingType, CustomAction[]> s_customActions = new()
    {
        [Barracks] = [new(UiActionButtonType.ParadeGround, WHILE_IDLE)],
        [Stronghold] = [new(UiActionButtonType.ParadeGround, WHILE_IDLE)],
        [Forge] = [new(UiActionButtonType.CraftingBook, WHILE_IDLE, FeatureFlags.ENABLE_CRAFTING)],
    };
    /// <summary>
    /// Must stay below s_entered and s_customActions: static fields are initialized in textual
    /// order, and Define reads both. ToDictionary throws if two rows convert to the same type.
    /// </summary>
    static readonly Dictionary<UiBuildingType, BuildingActionList> s_actions = BuildingTable.All.ToDictionary(
        kind => UiEnumHelper.Convert(kind.Type), kind => Define(UiEnumHelper.Convert(kind.Type), isLoose: kind.Ring != CityRing.Inner));

    /// <summary>Null for `Invalid`.</summary>
    public static BuildingActionList? GetActionListWrapper(UiBuildingType type) => s_actions.GetValueOrDefault(type);

    /// <summary>A state without an entry has no actions, and a click opens the building's information.</summary>
    public static BuildingAction GetActions(UiBuildingType type, UiBuildingState state) =>
        (GetActionListWrapper(type)?.List ?? []).LastOrDefault(entry => entry.BuildingState == state, new(state, DefaultDialog.Status));

    /// <summary>
    /// Buildings outside the inner ring can be moved and destroyed, but only while idle. An idle
    /// Barracks offers Status, Upgrade and Enter, plus those two if it is loose; while upgrading it
    /// keeps only Upgrade, whose button then shows the running work.
    /// </summary>
    static BuildingActionList Define(UiBuildingType type, bool isLoose) => new(
    [
        new(Idle, DefaultDialog.Status, Status: true, Upgrade: true, Destroy: isLoose, Move: isLoose, Enter: s_entered.Contains(type)),
        new(Constructing, DefaultDialog.Upgrade, Upgrade: true),
        new(Upgrading, DefaultDialog.Upgrade, Upgrade: true),
        new(Destructing, DefaultDialog.Upgrade, Upgrade: true),
        new(Locked, DefaultDialog.Status, Status: true),
    ], s_customActions.GetValueOrDefault(type, []));
}
