using System.Globalization;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>The rallies of one side in the war for a building.</summary>
public sealed class UiAllianceBuildingRallyContainer : Component
{
    readonly List<UiAllianceRallyOverviewInfoBase> m_ralliesEntries = [];

    [Authored] public string m_headlineEnemyKey = "", m_headlineOwnKey = "";
    /// <summary>The template, which is also used as the first card.</summary>
    [Authored] public UiAllianceRallyOverviewInfoBase m_rallyEntry;
    [Authored] public Text m_ralliesHeadline, m_ralliesAmountText;

    public void Initialize(List<long> ralliesIds, bool isOwnBuilding)
    {
        if (m_ralliesEntries.Count == 0) m_ralliesEntries.Add(m_rallyEntry);
        while (m_ralliesEntries.Count < ralliesIds.Count) m_ralliesEntries.Add(Life.Clone(m_rallyEntry, m_rallyEntry.Transform.Parent));
        for (int i = 0; i < m_ralliesEntries.Count; i++)
        {
            m_ralliesEntries[i].SceneObject.SetActive(i < ralliesIds.Count);
            if (i < ralliesIds.Count) m_ralliesEntries[i].RallyId = ralliesIds[i];
        }
        m_ralliesHeadline.Value = UiTextTools.Localize(isOwnBuilding ? m_headlineOwnKey : m_headlineEnemyKey);
        m_ralliesAmountText.Value = ralliesIds.Count.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>A cloned container may already have cards, so they are looked up.</summary>
    protected override void OnWake()
    {
        base.OnWake();
        var cards = m_rallyEntry.Transform.Parent!;
        for (int i = cards.ChildCount - 1; i >= 0; i--)
            if (cards.Child(i) != m_rallyEntry.Transform) Life.Destroy(cards.Child(i).SceneObject);
    }
}
