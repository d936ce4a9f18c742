/*
 * Builds the dialog with the player's worlds: a separate entry for the current world above a list
 * of the others. Row builds both that entry and the list's template, so the two have the same
 * parts. Fill then hands the entry and the list to UiWorldSelectionDialog, which fills them.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Profiles;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Worlds;

/// <summary>Builds the list of the player's worlds. The current world is at the top.</summary>
[SceneBuilder("Dialog.WorldSelection")]
sealed class WorldSelectionScene : DialogScene
{
    const float FACE = 56, GLOBE = 48;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var content = screen.QuestionPanel(UiTextTools.Localize("base.title.WorldSelection")).Content;
        var current = Row(content.Column(name: "Current world"));
        // Hidden until the dialog finds the current world among the registered ones and switches
        // the entry on.
        current.SceneObject.SetActive(false);
        var rows = content.Box("Worlds").Sized(height: WorldParts.VISIBLE_ROWS * (Theme.Row88 + Theme.Tight)).List(Theme.Tight).Content!.SceneObject;
        var list = rows.Add<UiList>(l => l.m_entry = Row(rows));
        screen.Add<UiWorldSelectionDialog>(view =>
        {
            view.m_currentWorld = current;
            view.m_worldList = list;
        });
    }

    static UiWorldSelectionListEntry Row(SceneObject parent)
    {
        var entry = parent.EntryRow<UiWorldSelectionListEntry>();
        var row = entry.SceneObject;
        entry.m_uiContinentIcon = row.Globe(GLOBE);
        // The avatar named here is only what the face starts with. Set initializes the portrait
        // with the player's own.
        var face = row.Face(FACE, "avatar_1", Theme.Of(Relation.Own));
        entry.m_playerProfileImage = face.Portrait();
        var names = row.Column(0, name: "Names").Flexible();
        entry.m_worldNameText = names.Text("", Theme.Heading, name: "World");
        entry.m_playerNameText = names.Text("", Theme.Small, name: "Player");
        // Power and level share this parent, so the entry can hide both with one switch.
        entry.m_city = row.Column(0, name: "City");
        entry.m_powerText = Number(entry.m_city, "symbol/power");
        entry.m_palaceLevelText = Number(entry.m_city, "symbol/m_level");
        return entry;
    }

    static Text Number(SceneObject city, string icon)
    {
        // The icon's name also names the line, which tells the two numbers apart in the scene.
        var line = city.Line(Theme.Tight, align: Align.MiddleRight, name: icon);
        var text = line.Text("", Theme.Value, Align.MiddleRight, "Number");
        line.Icon(icon, Theme.Sign);
        return text;
    }
}
