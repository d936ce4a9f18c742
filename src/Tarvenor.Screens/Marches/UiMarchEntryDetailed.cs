/*
 * Fills the sections for loot, troops, injured troops and guardians of the march that
 * m_generalInfo shows. That entry must be initialized first, as the specialization is taken from
 * it; without one, the sections stay as they are. In the content, null means unknown and an empty
 * list means that there is nothing, and this difference must survive up to Section.Show.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>What a march carries and who marches. A section is hidden if there is nothing to tell, and says so if the player may not know.</summary>
public sealed class UiMarchEntryDetailed : UiServerDrivenView
{
    /// <param name="Unknown">Shown in place of the rows.</param>
    public readonly record struct Section(SceneObject Whole, SceneObject Rows, SceneObject Unknown)
    {
        public void Show<T>(IReadOnlyList<T>? content)
        {
            // Null does not match the pattern, so the section stays and shows Unknown. An empty
            // list hides it whole, and a list of three shows the rows.
            Whole.SetActive(content is not { Count: 0 });
            Rows.SetActive(content != null);
            Unknown.SetActive(content == null);
        }
    }

    /// <summary>The row whose march is explained.</summary>
    [Authored] public UiMarchEntry m_generalInfo;
    [Authored] public Section m_resources, m_troops, m_injuredTroops, m_guardians;
    [Authored] public UiRewardList m_resourcesList;
    [Authored] public UiList m_troopsList, m_injuredTroopsList, m_guardiansList;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_generalInfo.Specialization is not { } march) return;
        // Only resources and items are kept. Loot made up of other categories becomes an empty
        // list and hides the section, while null stays null.
        var loot = march.GetDetailedLoot()?.Where(IsValidRewardCategory).ToList();
        m_resources.Show(loot);
        m_resourcesList.SetRewards(loot ?? []);
        Show(m_troops, m_troopsList, march.GetDetailedTroops(), (UiMarchTroopsEntry entry, MarchTroops troops) => entry.Init(troops));
        Show(m_injuredTroops, m_injuredTroopsList, march.GetInjuredTroops(), (UiMarchTroopsEntry entry, MarchTroops troops) => entry.Init(troops));
        Show(m_guardians, m_guardiansList, march.GetGuardians(), (UiMarchGuardiansEntry entry, MarchGuardian guardian) => entry.Init(guardian));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.MarchData | UiLogicEventType.ExtendedMarchData | UiLogicEventType.IncomingReportsData);
    }

    static bool IsValidRewardCategory(Resp.Reward reward) => UiEnumHelper.IsResourceReward(reward.category) || UiEnumHelper.IsItemReward(reward.category);

    static void Show<TEntry, T>(Section section, UiList list, IReadOnlyList<T>? content, Action<TEntry, T> init) where TEntry : UiListEntry
    {
        section.Show(content);
        list.BeginRefill();
        // Null is refilled like an empty list, which removes the rows of earlier content. The cast
        // needs a list whose rows are of type TEntry.
        foreach (var item in content ?? []) init((TEntry)list.AddEntry(), item);
        list.EndRefill();
    }
}
