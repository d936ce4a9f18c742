using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Vocabulary.UiBuildingType;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Builds the panel of an empty place: the buildings to choose from, and what the chosen one costs.</summary>
[SceneBuilder("Dialog.CreateBuilding")]
sealed class BuildingCreateScene : DialogScene
{
    static readonly UiBuildingType[] s_order =
        [Farm, BrickMaker, Residence, Barracks, Hospital, Storehouse, Treasury, Forge, Library, AllianceHall, Embassy, Marketplace, Cage];

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        const int lines = 2;
        const float tallest = 352;
        var panel = screen.SidePanel(UiTextTools.Localize("base.label.build"));
        panel.Panel.Flexible(height: 1);
        panel.Content.Flexible(height: 1);
        var rows = panel.Content.Scroll(Theme.Tight);
        var entry = Entry(rows);
        var list = rows.Add<UiBuildingsList>(l =>
        {
            l.m_entry = entry;
            l.m_sortedBuildingTypeValues = s_order;
        });
        // As much room as a locked building needs. Otherwise the list would change its height when one is chosen, and the next click would miss its row.
        var chosen = panel.Content.Column(name: "Chosen");
        chosen.Add<LayoutElement>(e => (e.MinHeight, e.FlexibleHeight) = (tallest, 0));
        var description = chosen.Lines("", Theme.Quiet, lines, name: "Description");
        var offer = BuildingParts.Offer(chosen, UiActionButtonType.CreateBuilding, "base.label.build");
        offer.m_costsContainer.Flexible(height: 1);         // the buttons stay at the lower edge
        screen.Add<UiBuildingCreate>(c =>
        {
            c.m_dialog = dialog;
            c.m_list = list;
            c.m_description = description;
            c.m_offer = offer;
        });
    }

    static UiBuildingEntry Entry(SceneObject rows)
    {
        const float picture = Theme.Row88 - 16;
        var row = rows.Row<Button>(name: "Building");
        var o = row.SceneObject;
        var icon = o.Icon("building/Farm", picture);
        var texts = o.Column(0, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Heading, name: "Name");
        var restriction = texts.Text("", Theme.Label.In(Theme.Warning), name: "Restriction");
        var amount = o.Text("", Theme.Quiet, name: "Amount");
        o.Add<UiButton>();
        return o.Add<UiBuildingEntry>(e =>
        {
            e.m_row = row;
            e.m_buildingIcon = icon;
            e.m_name = name;
            e.m_restriction = restriction;
            e.m_amount = amount;
        });
    }
}
