/*
 * Builds the parts that information panels have in common and leaves the view component to
 * AddView, which a derived scene can override. Fill is sealed, so the layout and the wiring of the
 * common fields stay the same for such scenes. The version here adds the owner and the place of a
 * palace below the effect row.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Builds the information panel of a building.</summary>
[SceneBuilder("Dialog.Info")]
class BuildingInfoScene : DialogScene
{
    const float PICTURE = 104;

    protected sealed override void Fill(SceneObject screen, UiDialog dialog)
    {
        const int lines = 3;
        var panel = screen.SidePanel("");
        var list = panel.Head.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        var about = panel.Content.Line(24, name: "About");
        var picture = about.Icon("building/Palace", PICTURE);
        var texts = about.Column(Theme.Tight, name: "Texts").Flexible();
        var level = texts.Text("", Theme.Subtitle, name: "Level");
        var text = texts.Lines("", Theme.Quiet, lines, name: "Description");

        var details = panel.Content.Column(name: "Details");
        var values = details.Column(0, name: "Values");
        var row = BuildingParts.Effect(values);
        var effects = values.Add<UiBuildingImprovementValues>(v => v.m_row = row);
        // Called after the effect row exists, so rows that an override adds to the values come
        // below it. The common fields of the view are assigned only later in this method, so
        // AddView cannot use them yet.
        var view = AddView(screen, details, values);

        var restriction = panel.Content.Banner("symbol/lock", Theme.Warning, " ", " ").Get<BannerPart>()!;
        view.m_btGoToPalace = Way(panel.Content, "base.ui.GOTO_BUILDING");
        view.m_btJoinAlliance = Way(panel.Content, "base.alliances.headline_join");
        panel.Content.BuildingActionBar();

        view.m_dialog = dialog;
        view.m_headline = panel.Title;
        view.m_level = level;
        view.m_buildingText = text;
        view.m_picture = picture;
        view.m_values = effects;
        view.m_valuesContainer = details;
        view.m_restriction = restriction;
        view.m_btShowModifierlist = list;
    }

    /// <param name="details">Hidden while the building is locked.</param>
    /// <param name="values">The rows of values inside it.</param>
    protected virtual UiBuildingInfo AddView(SceneObject screen, SceneObject details, SceneObject values)
    {
        // These rows get a column of their own with UiPalaceInfo on it, which keeps them apart
        // from the effect row as one unit.
        var palace = values.Column(0, name: "Palace");
        var owner = palace.Stat(UiTextTools.Localize("base.label.owner"), "", "symbol/player");
        var position = palace.Stat(UiTextTools.Localize("base.label.place"), "", "symbol/coordinates");
        var info = palace.Add<UiPalaceInfo>(p =>
        {
            p.m_owner = owner;
            p.m_position = position;
        });
        // Only the palace content is set here, because Fill wires everything else on the returned
        // view.
        return screen.Add<UiBuildingInfo>(i => i.m_palaceContent = info);
    }

    /// <summary>
    /// Returns the click component, not the look, since the view keeps just the button.
    /// </summary>
    static UiButton Way(SceneObject content, string key) =>
        content.Button(ButtonKind.LightBlue, UiTextTools.Localize(key), Sign.Next, height: Theme.FootButton).Add<UiButton>();
}
