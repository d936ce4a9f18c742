/*
 * Keeps a single piece of state, the shown topic, and derives the rest from it. A click or a new
 * context goes through OpenTab, which stores the topic and marks the view dirty; UpdateContent
 * then selects the matching tab, deselects the others and sets the tip.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.QuickGuides;

/// <summary>Explains the world map, one topic to a tab. It opens on the topic of its context, or else on the last one shown.</summary>
public sealed class QuickGuideView : UiServerDrivenView
{
    [Authored] public TabEntry[] m_tabs = [];
    [Authored] public SceneObject m_guardianTipContainer;
    [Authored] public Text m_tipText;

    QuickGuideTabType m_shown = QuickGuideTabType.Map;

    public void OpenTab(QuickGuideTabType type)
    {
        // A type without a tab, such as Default, leaves the current topic in place. If it were
        // stored, no tab would match and UpdateContent would hide all pages.
        if (!Array.Exists(m_tabs, tab => tab.m_topic.TabType == type)) return;
        m_shown = type;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        foreach (var tab in m_tabs)
        {
            tab.SetSelected(tab.m_topic.TabType == m_shown);
            if (tab.m_topic.TabType == m_shown) ShowTip(tab.m_topic.GuardianTipLocaKey);
        }
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        foreach (var tab in m_tabs) tab.m_button.SetClickCallback(_ => OnTab(tab));
    }

    protected override void OnContextChanged()
    {
        base.OnContextChanged();
        if (LocalContext is QuickGuideContext context) OpenTab(context.m_tabToShow);
    }

    bool OnTab(TabEntry tab)
    {
        OpenTab(tab.m_topic.TabType);
        return true;
    }

    void ShowTip(string key)
    {
        m_guardianTipContainer.SetActive(key != "");
        if (key != "") m_tipText.Value = UiTextTools.Localize(key);
    }
}
