using Tarvenor.Core;
using Tarvenor.Model.Marches;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Marches;

// What is known about marches from elsewhere than the map: who attacks the player, and what his armies bring home.
public sealed partial class WmMarchMediator
{
    [Inject] public ExtendedMarchChangedSignal ExtendedMarchChangedSignal { get; set; }
    [Inject] public IncomingHostileMarchAddedSignal IncomingAttackingMarchAddedSignal { get; set; }
    [Inject] public IncomingHostileMarchRemovedSignal IncomingAttackingMarchRemovedSignal { get; set; }
    [Inject] public WmCityTriggerDisplayChangesSignal CityTriggerDisplayChangesSignal { get; set; }
    [Inject] public WmMonsterTriggerDisplayChangesSignal MonsterTriggerDisplayChangesSignal { get; set; }
    [Inject] public WmFarmingGroundTriggerDisplayChangesSignal FarmingGroundTriggerDisplayChangesSignal { get; set; }

    void ListenToNews()
    {
        Listen(IncomingAttackingMarchAddedSignal, id => MarkIncomingAttack(id, true));
        Listen(IncomingAttackingMarchRemovedSignal, id => MarkIncomingAttack(id, false));
        Listen(ExtendedMarchChangedSignal, OnExtendedMarchChanged);
    }

    /// <summary>Draws the march anew, because its looks depend on this.</summary>
    void MarkIncomingAttack(long marchId, bool isIncomingAttack)
    {
        if (Model.GetMarch(marchId) is not { } march || march.IsIncomingAttack == isIncomingAttack) return;
        march.DispatchEntityRemovedSignal(WmEntityObservers.View);
        march.IsIncomingAttack = isIncomingAttack;
        march.DispatchEntityAddedSignal(WmEntityObservers.View);
    }

    /// <summary>Lets the loot of an army that sets out for home rise over the place that it leaves. Ordinary resources are left to the report.</summary>
    void OnExtendedMarchChanged(Resp.ExtendedMarch march, Shr.MarchType type, int oldType)
    {
        Signal<IntVector2, WmEntityChangeData>? signal = type switch
        {
            Shr.MarchType.MarchType_RETURNING_ARMY => CityTriggerDisplayChangesSignal,
            Shr.MarchType.MarchType_RETURNING_MONSTERATTACK => MonsterTriggerDisplayChangesSignal,
            Shr.MarchType.MarchType_RETURNING_FARM => FarmingGroundTriggerDisplayChangesSignal,
            _ => null,
        };
        if (signal == null) return;
        var place = WmUtils.ToTile(march.march?.origin);
        foreach (var reward in march.loot)
        {
            if (!UiEnumHelper.IsResourceReward(reward) || UiEnumHelper.GetResourceTypeFromItem(reward.type) != UiResourceType.Invalid) continue;
            int amount = (int)Math.Min(reward.amount, int.MaxValue);
            signal.Dispatch(place, new(WmEntityChangeType.ResourceImageOnly, place, m_amount: amount, m_category: reward.category, m_type: reward.type));
        }
    }
}
