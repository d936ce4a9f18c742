/*
 * Creates all implementations of `IAffairsPage`, lets each requested one fill its own hidden box
 * and passes the boxes to `UiAffairsScreen`, which gets null for a subscreen without a page.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Screens.Affairs;

/// <summary>Builds the affairs dialog: missions, events and daily rewards, one page at a time.</summary>
[SceneBuilder("Dialog.Affairs")]
sealed class AffairsScene : FullScreenScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_defaultTopBarResources = [UiResourceType.Gold, UiResourceType.Brick, UiResourceType.Food, UiResourceType.Ankh];
        screen.Veil(bottom: Theme.BottomBar);
        var pages = KnownTypes.CreateAll<IAffairsPage>();
        screen.Add<UiAffairsScreen>(view =>
        {
            view.m_dialog = dialog;
            view.m_missions = Page(AffairsSubscreen.Missions);
            view.m_events = Page(AffairsSubscreen.Events);
            view.m_dailyRewards = Page(AffairsSubscreen.DailyRewards);
        });

        SceneObject? Page(AffairsSubscreen type)
        {
            if (pages.Find(page => page.Type == type) is not { } found) return null;
            var root = screen.Box(type.ToString());
            // Hidden before it is filled, so that the page's views are not enabled while they are
            // still being wired.
            root.SetActive(false);
            found.Fill(root.FullPanel(), dialog);
            return root;
        }
    }
}
