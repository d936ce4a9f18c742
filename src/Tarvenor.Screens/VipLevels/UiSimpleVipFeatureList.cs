/*
 * Rebuilds its rows from the modifiers of one level on each update, and SetData requests such an
 * update without delay after storing the level.
 */
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>The bonuses of a VIP level. What the next level brings first stands on top.</summary>
public class UiSimpleVipFeatureList : UiPooledList
{
    readonly List<VipModifier> m_modifierList = new(45);
    bool m_showLocked;

    protected int Level { get; private set; }

    public void SetData(int level, bool showLocked)
    {
        (Level, m_showLocked) = (level, showLocked);
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        Data.StartupDataProvider.GetVipFeatures().GetVipModifierList(Level, m_modifierList, ignoreLocked: !m_showLocked);
        // A single marked modifier sets this for all rows, so they agree on showing the sign area.
        // With locked bonuses listed, just those count; otherwise any state but None does.
        bool hasSigns = m_modifierList.Exists(modifier =>
            m_showLocked ? modifier.FeatureState == VipFeatureState.Locked : modifier.FeatureState != VipFeatureState.None);
        BeginRefill();
        // Runs backwards, so modifiers A, B, C become the rows C, B, A.
        for (int i = m_modifierList.Count - 1; i >= 0; i--)
            AddEntry(new UiVipFeatureListEntryData { m_modifier = m_modifierList[i], m_showLockedEntries = m_showLocked, m_hasSigns = hasSigns });
        EndRefill();
    }
}
