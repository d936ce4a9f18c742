/*
 * Routes the signals about monsters to the view and the model, and keeps track of which marches
 * attack which tile. OnRegister makes the subscriptions; entity and selection signals go through
 * the base class, which this class supplies with its overrides. Attack signals change the
 * animation at once, except between the start and the end of a viewport update. Tiles that change
 * in that time are queued, and OnViewportUpdated applies their final state.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Connects the view of monsters to their model, and lets a monster attack for as long as a march fights it.</summary>
public sealed class WmMonsterMediator : WmEntityMediator<WmMonsterView, MapDataMonster>
{
    /// <summary>
    /// A tile has an entry only while at least one march attacks it; empty sets are removed.
    /// ContainsKey therefore answers whether the tile is under attack.
    /// </summary>
    readonly Dictionary<IntVector2, HashSet<long>> m_positionToAttackingTroops = [];
    /// <summary>Tiles whose animation changed while a viewport reply was being merged, when their monsters may not be drawn yet.</summary>
    readonly List<IntVector2> m_monsterStateChanged = [];
    bool m_inViewportUpdate;

    [Inject] public WmMonsterDataModel Model { get; set; }
    [Inject] public WmMonsterAddedSignal MonsterAddedSignal { get; set; }
    [Inject] public WmMonsterUpdatedSignal MonsterUpdatedSignal { get; set; }
    [Inject] public WmMonsterRemovedSignal MonsterRemovedSignal { get; set; }
    [Inject] public WmMonsterTriggerDisplayChangesSignal MonsterTriggerDisplayChangesSignal { get; set; }
    [Inject] public MapDataMonsterSelectedSignal MonsterSelectedSignal { get; set; }
    [Inject] public MapDataMonsterUnselectedSignal MonsterUnselectedSignal { get; set; }
    [Inject] public WmSelectedMonsterDataChangedSignal SelectedMonsterDataChangedSignal { get; set; }
    [Inject] public WmMonstersChangedSignal MonstersChangedSignal { get; set; }
    [Inject] public WmTroopsAttackingSignal TroopsAttackingSignal { get; set; }
    [Inject] public WmViewportUpdateStartedSignal ViewportUpdateStartedSignal { get; set; }
    [Inject] public WmViewportUpdatedSignal ViewportUpdatedSignal { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        ListenToEntities(MonsterAddedSignal, MonsterUpdatedSignal, MonsterRemovedSignal);
        ListenToSelection(MonsterSelectedSignal, MonsterUnselectedSignal);
        Listen(MonsterTriggerDisplayChangesSignal, View.DisplayChanges);
        Listen(TroopsAttackingSignal, OnTroopsAttacking);
        Listen(ViewportUpdateStartedSignal, () => m_inViewportUpdate = true);
        Listen(ViewportUpdatedSignal, OnViewportUpdated);
    }

    protected override void RemoveFromModel(MapDataMonster monster) => Model.RemoveElement(monster.GetIndex());
    protected override void Deselect() => ClearSelection(closeAtOnce: true);

    /// <summary>
    /// Selection is tested first: a dead monster that is not selected only raises the general
    /// signal, while a selected one loses its selection.
    /// </summary>
    protected override void NotifyUpdated(MapDataMonster monster, bool isSelected)
    {
        if (!isSelected) MonstersChangedSignal.Dispatch();
        else if (monster.IsDead) Deselect();
        else SelectedMonsterDataChangedSignal.Dispatch();
    }

    /// <summary>
    /// Only the first march to start and the last to stop change the animation. If marches 7 and 9
    /// attack, 7 starts it, 9 joins silently, 7 leaves with one remaining, and 9 empties the set
    /// and brings back idle. A stop for a tile without an entry is ignored.
    /// </summary>
    void OnTroopsAttacking(long marchId, IntVector2 tile, bool isAttacking)
    {
        if (m_positionToAttackingTroops.TryGetValue(tile, out var marches))
        {
            if (isAttacking) marches.Add(marchId);
            else marches.Remove(marchId);
            if (marches.Count > 0) return;
            m_positionToAttackingTroops.Remove(tile);
        }
        else if (isAttacking) m_positionToAttackingTroops[tile] = [marchId];
        else return;

        // Only the tile is queued, not the state, because further signals may change it before the
        // update ends.
        if (m_inViewportUpdate) m_monsterStateChanged.Add(tile);
        else View.SetMonsterAnimationState(tile, isAttacking);
    }

    void OnViewportUpdated()
    {
        // Reads the state as it is now. A tile that was queued twice, for a start and then a stop,
        // is set to idle both times.
        foreach (var tile in m_monsterStateChanged) View.SetMonsterAnimationState(tile, m_positionToAttackingTroops.ContainsKey(tile));
        m_monsterStateChanged.Clear();
        m_inViewportUpdate = false;
    }
}
