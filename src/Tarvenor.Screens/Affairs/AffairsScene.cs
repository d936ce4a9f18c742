using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Affairs;

/// Builds the screen of missions: the list on the left, the chosen one on the right.
[SceneBuilder("Dialog.Affairs")]
sealed class AffairsScene : DialogScene
{
    const float PICTURE = 120, REWARD = 96;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.AffairsMissions";
        dialog.m_hideBottomBar = true;
        dialog.m_defaultTopBarResources = [UiResourceType.Gold, UiResourceType.Brick, UiResourceType.Food, UiResourceType.Ankh];
        screen.Veil();
        var panel = screen.FullPanel(tabs: false);
        var rows = panel.Column(name: "Missions").Flexible().Scroll();
        var entry = Entry(rows);
        var list = rows.Add<UiMissionList>(l => l.m_entry = entry);
        var card = panel.Card().Sized(width: Theme.Column);
        screen.Add<UiAffairsMissions>(m =>
        {
            m.m_list = list;
            Details(card, m);
        });
    }

    static UiAffairsMissionsEntry Entry(SceneObject rows)
    {
        const float picture = Theme.Row88 - 16;
        var entry = rows.EntryRow<UiAffairsMissionsEntry>();
        var row = entry.SceneObject;
        entry.m_row = row.Get<RowPart>()!;
        entry.m_picture = row.Icon("action/m_affairs", picture);
        (entry.m_name, entry.m_shortDescription) = row.Pair("", "");
        entry.m_name.Transform.Parent!.SceneObject.Flexible();
        entry.m_status = row.Text("", Theme.Strong.In(Theme.Positive), Align.MiddleRight, "Status");
        return entry;
    }

    static void Details(SceneObject card, UiAffairsMissions view)
    {
        var details = view.m_details = card.Column(name: "Details").Flexible(height: 1);
        var head = details.Line(24, name: "Head").Sized(height: PICTURE);
        view.m_picture = head.Icon("action/m_affairs", PICTURE);
        var texts = head.Column(0, name: "Texts").Flexible();
        texts.Get<VerticalLayout>()!.ChildAlign = Align.MiddleLeft;
        view.m_name = texts.Text("", Theme.Subtitle, name: "Name");
        view.m_description = texts.Lines("", Theme.Quiet, name: "Description");
        details.Section(UiTextTools.Localize("base.label.rewards"));
        view.m_rewards = details.RewardList(REWARD);
        details.Space();
        view.m_speedUpButton = details.SpeedUpButton();
        view.m_button = details.Button(ButtonKind.Yellow, " ", height: Theme.FootButton);
        view.m_button.Add<UiButton>(b => b.m_isSubmitButton = true);
    }
}
