/*
 * Builds the object tree of the quick guide dialog and hands its parts to QuickGuideView, which
 * later decides what is visible. Fill lays out the tab line, the page area and the tip from top to
 * bottom, then calls Tab for each entry of TabInformation.All, so a topic added there gets a tab
 * and a page without a change here. Each Tab call makes a row and a page and ties both to a
 * TabEntry, through which the view switches them together.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.QuickGuides;

/// <summary>Builds the quick guide: a line of tabs above the page of the chosen topic.</summary>
[SceneBuilder("Dialog.QuickGuide")]
sealed class QuickGuideScene : DialogScene
{
    const float ICON = 56;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var content = screen.QuestionPanel(UiTextTools.Localize("base.title.QuickGuide")).Content;
        var tabs = content.Shares(Theme.Row72, Theme.Tight, "Tabs");
        var pages = content.Box("Pages").Sized(height: QuickGuidePage.HEIGHT);

        // The tip keeps its place while it is hidden, so that the tabs do not move under the mouse.
        var tip = content.Box("Tip").Sized(height: Theme.Row88).Line(padding: new(Theme.Gap), name: "Guardian");
        tip.Plate(Looks.Banner(Theme.Gold400));
        tip.Icon("action/m_watchtowerModeMonsters", ICON);
        var words = tip.Lines("", Theme.Body, align: Align.MiddleLeft);
        words.SceneObject.Flexible();

        screen.Add<QuickGuideView>(view =>
        {
            view.m_tabs = [.. TabInformation.All.Select(topic => Tab(tabs, pages, topic))];
            view.m_guardianTipContainer = tip;
            view.m_tipText = words;
        });
    }

    static TabEntry Tab(SceneObject tabs, SceneObject pages, TabInformation topic)
    {
        var row = tabs.Row<Button>(Theme.Row72, topic.TabType.ToString());
        row.SceneObject.Share().Icon(topic.Icon, ICON);
        row.Content.ChildAlign = Align.MiddleCenter;
        row.Content.Padding = new(Theme.Tight);
        var page = pages.Box(topic.TabType.ToString());
        // The page is deactivated before its loader is added. The loader works on enable, so on an
        // active page it would load its scene while the dialog is still being built.
        page.SetActive(false);
        page.SceneLoader(topic.SceneName, loader => loader.m_loadOnEnable = true);
        return row.Add<TabEntry>(tab =>
        {
            tab.m_topic = topic;
            tab.m_look = row;
            tab.m_button = row.Add<UiButton>(button => button.m_clickPositive = GameSound.Switch);
            tab.m_contentPage = page;
        });
    }
}
