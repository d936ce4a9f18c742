using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>The units of one kind that stand in the city, or those of them that are away on marches.</summary>
public sealed class UiParadeTroopEntry : UiTroopTile
{
    [Authored] public SceneObject m_awayOverlay;

    public void Set(STroopType type, int amount, bool onMarch)
    {
        m_troopSlot.SetTroopType(type.m_type, amount);
        m_awayOverlay.SetActive(onMarch);
    }
}
