using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Ui.Framework.Converters;
using static Tarvenor.Ui.Framework.Vocabulary.UiBuildingState;
using static Tarvenor.Ui.Framework.Vocabulary.UiBuildingType;

namespace Tarvenor.Ui.Hud.Actions;

/// Says what each building offers in each of its states, and what a tap on it opens.
public static class BuildingActionsDefinition
{
    /// They have a screen of their own.
    static readonly HashSet<UiBuildingType> s_entered =
    [
        Barracks, Stronghold, Obelisk, Hospital, Sanctuary, TempleOfWar, TempleOfProtection, TempleOfWealth, Pit, Cage, Treasury, Storehouse, Embassy, Watchtower, Marketplace,
    ];
    static readonly HashSet<UiBuildingType> s_fixed = [.. BuildingTable.All.Where(kind => kind.Ring == CityRing.Inner).Select(kind => UiEnumHelper.Convert(kind.Type))];
    static readonly CustomAction[] s_noCustomActions = [];
    static readonly Dictionary<UiBuildingType, CustomAction[]> s_customActions = new()
    {
        [Barracks] = [new(UiActionButtonType.ParadeGround)],
        [Stronghold] = [new(UiActionButtonType.ParadeGround)],
        [Forge] = [new(UiActionButtonType.CraftingBook, FeatureFlags.ENABLE_CRAFTING)],
    };

    public static BuildingAction GetActions(UiBuildingType type, UiBuildingState state) => state switch
    {
        Idle => new(DefaultDialog.Status, Status: true, Upgrade: true, Destroy: !s_fixed.Contains(type), Move: !s_fixed.Contains(type), Enter: s_entered.Contains(type)),
        Constructing or Upgrading or Destructing => new(DefaultDialog.Upgrade, Upgrade: true),
        Locked => new(DefaultDialog.Status, Status: true),
        _ => new(DefaultDialog.Status),
    };

    public static IReadOnlyList<CustomAction> GetCustomActions(UiBuildingType type) => s_customActions.GetValueOrDefault(type, s_noCustomActions);
}
