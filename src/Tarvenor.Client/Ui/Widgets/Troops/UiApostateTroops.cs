using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Widgets.Troops;

/// <summary>The troops of an army in a grid, the highest tier first.</summary>
public sealed class UiApostateTroops : UiClonableList
{
    /// <summary>Within a tier. What it does not name comes last.</summary>
    static readonly UiTroopAttribute[] s_sortOrder =
    [
        UiTroopAttribute.Infantry, UiTroopAttribute.Cavalry, UiTroopAttribute.Ranged,
        UiTroopAttribute.Plunderer, UiTroopAttribute.Undead, UiTroopAttribute.Siege,
    ];

    public void Initialize(IReadOnlyDictionary<UiTroopId, int> troops, bool isEnemy)
    {
        var data = Data.TroopDataProvider;
        BeginRefill();
        foreach (var (type, amount) in troops.OrderByDescending(t => data.GetTier(t.Key))
            .ThenBy(t => (uint)Array.IndexOf(s_sortOrder, data.GetAttribute(t.Key))))
        {
            var slot = ((UiTroopTile)AddEntry()).m_troopSlot;
            slot.SetTroopType(type, amount);
            slot.m_amountLbl!.Color = isEnemy ? Theme.Negative : Theme.Sand100;
        }
        EndRefill();
    }
}
