/*
 * Answers the questions of a march row by reading the data providers anew at each access; it
 * stores no results, just the ids and the data source. A view that keeps an instance therefore
 * sees the march arrive or turn back without a new one.
 */
using Tarvenor.Frame.Orders;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Marches;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Marches;

/// <summary>A march at a building or on its way there, and what the player may do with it.</summary>
public sealed class UiAllianceBuildingMarchViewModel(long marchId, long allianceBuildingId, IUiLogicData data)
{
    public long MarchId => marchId;
    public long AllianceBuildingId => allianceBuildingId;
    public bool IsOwnEntry => GetMarchPlayerId() == data.PlayerDataProvider.GetId();
    public bool HasGuardian => GetGuardians().Count > 0;
    /// <summary>False for a march on its way home.</summary>
    public bool IsValid => !data.AllianceBuildingMarchDataProvider.IsMarchReturning(marchId);
    /// <summary>
    /// Either test is enough: an Occupying march has arrived whatever its time, any other once 0
    /// seconds remain.
    /// </summary>
    public bool IsArrived => data.AffairMarchDataProvider.GetMarchType(marchId) == UiMarchType.Occupying || GetRemainingMarchingTime() == 0;
    public bool CanExecuteAction => IsOwnEntry || data.AllianceDataProvider.HasPermission(UiAlliancePermission.DismissAllianceBuildingMarches);
    /// <summary>
    /// The key matches the order behind the action button, which differs for own and other marches.
    /// </summary>
    public OrderKey Order => IsOwnEntry ? MarchOrders.KeyOfRecall(marchId) : AllianceBuildingOrders.KeyOfMarch(marchId);

    /// <summary>-1 if the march is gone.</summary>
    public int GetMarchPlayerId() => Owner?.id ?? -1;
    public int GetAvatar() => Owner?.avatar ?? 0;
    public string GetPlayerName() => UiTextTools.FormatPlayerName("", Owner?.name);
    /// <summary>Seconds; 0 if it has arrived.</summary>
    public long GetRemainingMarchingTime() => data.AffairMarchDataProvider.GetRemainingDuration(marchId);
    public string GetWorkingStateText() => UiTextTools.GetABMarchAction(data.AffairMarchDataProvider.GetMarchType(marchId));
    public List<Resp.Guardian> GetGuardians() => data.AffairMarchDataProvider.GetGuardians(marchId);
    public int GetTroopAmount() => data.AffairMarchDataProvider.GetTroopAmount(marchId);
    /// <summary>
    /// Empty stacks are dropped. Stacks that convert to the same id are added up, as ToDictionary
    /// throws on a duplicate key: 30 and 20 of one id give 50.
    /// </summary>
    public Dictionary<UiTroopId, int> GetTroops() => data.AffairMarchDataProvider.GetTroops(marchId).Where(troop => troop.amount > 0)
        .GroupBy(troop => UiEnumHelper.Convert(troop.troopId), troop => troop.amount).ToDictionary(troop => troop.Key, troop => troop.Sum());

    public string GetActionButtonText() =>
        UiTextTools.Localize("base.alliance_buildings_marches", !IsOwnEntry ? "dismiss" : IsArrived ? "leave" : "recall", useCache: true);

    /// <summary>
    /// Null makes the members above fall back to id -1 and avatar 0.
    /// </summary>
    Shr.PlayerInfo? Owner => data.ExtendedMarchDataProvider.GetPlayerInfo(marchId);
}
