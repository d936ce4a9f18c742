/*
 * Lays out the dialog's title, hint and list of days, and builds the one row that serves the list
 * as its entry. Hint, name, count and status start empty, because UiDailyLoginRewardsDialog and
 * UiDailyLoginRewardEntry fill them at run time through the fields that are assigned here.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Rewards;

/// <summary>Builds the gifts for logging in: a row for each day.</summary>
[SceneBuilder("Dialog.DailyLoginRewards")]
sealed class DailyLoginRewardsScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.DailyLoginRewards";
        var panel = screen.QuestionPanel(UiTextTools.Localize("base.title.DailyLoginRewards"));
        var hint = panel.Content.Text("", Theme.Quiet, Align.MiddleCenter, "Hint");
        var days = panel.Content.Column(Theme.Tight, name: "Days");
        // A single row, given to the list as m_entry; the dialog later asks the list for one entry
        // per day.
        var entry = Day(days);
        var list = days.Add<UiList>(l => l.m_entry = entry);
        screen.Add<UiDailyLoginRewardsDialog>(d =>
        {
            d.m_hint = hint;
            d.m_list = list;
        });
    }

    static UiDailyLoginRewardEntry Day(SceneObject days)
    {
        var row = days.Row<Button>(Theme.Row72, "Day");
        var o = row.SceneObject;
        // Only a first picture; SetDay replaces it by the one for the day.
        var chest = o.Icon("reward/login_1", Theme.Row56);
        var icon = o.GameIcon(Theme.Row56);
        var texts = o.Column(0, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Strong, name: "Name");
        var count = texts.Text("", Theme.Small, name: "Count");
        var slot = o.Add<UiItemSlot>(s =>
        {
            s.m_icon = icon;
            s.m_name = name;
            s.m_itemCount = count;
            s.m_countFormat = "× {0}";
        });
        var status = o.Text("", Theme.Small, Align.MiddleRight, "Status");
        // SetState shows this button only while the gift is ready to be claimed.
        var claim = o.Button(ButtonKind.Yellow, UiTextTools.Localize("base.ui.claim"));
        claim.Add<UiButton>(b => b.m_isSubmitButton = true);
        return o.Add<UiDailyLoginRewardEntry>(e =>
        {
            e.m_row = row;
            // Sits on the row object itself, while m_claimButton has an object of its own, so hint
            // and claim are handled separately.
            e.m_hintButton = o.Add<UiButton>();
            e.m_dayImage = chest;
            e.m_reward = slot;
            e.m_statusText = status;
            e.m_claimButton = claim.Get<UiButton>()!;
        });
    }
}
