/*
 * Builds the dialog that offers worlds for a new city. Fill places a list and a message for the
 * empty case in the same room, then hands both to UiNewWorldSelectionDialog, which decides what is
 * visible each time it updates. Row builds the entry that the list uses as its template.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Worlds;

/// <summary>Builds the list of worlds in which the player can start a new city.</summary>
[SceneBuilder("Dialog.NewWorldSelection")]
sealed class NewWorldSelectionScene : DialogScene
{
    const float GLOBE = 48;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var content = screen.QuestionPanel(UiTextTools.Localize("base.title.NewWorldSelection")).Content;
        // The height is fixed at 5 rows, each with one gap, however many worlds there are.
        var room = content.Box("Worlds").Sized(height: WorldParts.VISIBLE_ROWS * (Theme.Row88 + Theme.Tight));
        var rows = room.List(Theme.Tight).Content!.SceneObject;
        var list = rows.Add<UiList>(l => l.m_entry = Row(rows));
        var empty = room.Column(name: "No worlds");
        empty.Empty("symbol/info", UiTextTools.Localize("base.multiworld.no_new_worlds"));
        screen.Add<UiNewWorldSelectionDialog>(view =>
        {
            view.m_worldList = list;
            view.m_emptyScreen = empty;
        });
    }

    static UiNewWorldSelectionListEntry Row(SceneObject rows)
    {
        var entry = rows.EntryRow<UiNewWorldSelectionListEntry>();
        entry.m_uiContinentIcon = entry.SceneObject.Globe(GLOBE);
        entry.m_worldNameText = entry.SceneObject.Text("", Theme.Heading, name: "World");
        entry.m_worldNameText.SceneObject.Flexible();
        // The entry keeps the object, not the text, because the wording is fixed here and Set only
        // switches it on or off.
        entry.m_isRecommended =
            entry.SceneObject.Text(UiTextTools.Localize("base.multiworld.recommended"), Theme.Strong.In(Theme.Positive), name: "Recommended")
            .SceneObject;
        return entry;
    }
}
