/*
 * Builds the interface of the march presets: the bar with name field and buttons, the grid of
 * slots, and the window for name and colour. Bar is the entry point; it calls Slot for the grid's
 * template and Editor for the window, which in turn gets its palette from Colors. The bar
 * component is created before the slot, because the slot keeps a reference to it and reaches the
 * view model and the editor through it.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.MarchSetups.Presets;

/// <summary>Builds the saved armies, and the window in which one gets its name and colour.</summary>
static class PresetParts
{
    /// <summary>The texts under which the server keeps the colours.</summary>
    static readonly (string Hex, Color Color)[] s_colors =
    [
        .. new[] { Theme.Turquoise400, Theme.Gold400, Theme.Positive, Theme.Negative, Theme.Sky, Theme.Accents["Epic"], Theme.Accents["Brick"], Theme.Sand300 }
            .Select(color => (color.ToRGBHex(), color)),
    ];

    /// <param name="head">Takes the name of the chosen preset.</param>
    /// <param name="column">Takes all presets, in as many rows as they need.</param>
    public static UiMarchSetupPresetBar Bar(SceneObject head, SceneObject column, SceneObject screen)
    {
        // The grid's cells have this fixed width, so the number of slots in a row follows from the
        // width of the column.
        const float labelWidth = 112, slotWidth = 148;
        var grid = column.Box("Presets");
        grid.Add<GridLayout>(g => (g.Cell, g.Spacing) = (new(slotWidth, Theme.Row56), new(Theme.Tight)));
        var view = column.Add<UiMarchSetupPresetBar>();
        view.m_idLabel = head.Text("", Theme.Strong, name: "Preset");
        view.m_idLabel.SceneObject.Sized(width: labelWidth);
        view.m_nameInputField = head.Input(" ");
        view.m_nameInputField.SceneObject.Flexible();
        view.m_editButton = head.Tool(Sign.Edit).Add<UiButton>();
        view.m_deleteButton = head.Tool(Sign.Close, ButtonKind.Red).Add<UiButton>();
        // The editor hangs on the screen and not on the column, so the layout of the column does
        // not confine it.
        view.m_presetEditor = Editor(screen);
        var slot = Slot(grid, view);
        // The slot is the template from which the list makes its entries, one for each preset id.
        view.m_presetList = grid.Add<UiMarchSetupPresetList>(l => l.m_entry = slot);
        return view;
    }

    /// <summary>
    /// Lays out one slot with all its possible contents. UiMarchSetupPresetSlot.Initialize later
    /// decides which are seen.
    /// </summary>
    static UiMarchSetupPresetSlot Slot(SceneObject grid, UiMarchSetupPresetBar bar)
    {
        var row = grid.Row<Button>(Theme.Row56, "Preset");
        var o = row.SceneObject;
        (row.Content.ChildAlign, row.Content.Padding) = (Align.MiddleCenter, new(Theme.Tight));
        // Both signs are made for every slot, but at most one shows: the plus on a free and
        // unlocked place, the lock on a locked one. A set and unlocked preset shows neither.
        var free = o.Sign(Sign.Plus, Theme.Sand300, Theme.SmallSign);
        var locked = o.Sign(Sign.Lock, Theme.Mist400, Theme.SmallSign);
        var label = o.Text("", Theme.Strong, Align.MiddleCenter, "Name");
        return o.Add<UiMarchSetupPresetSlot>(slot =>
        {
            slot.m_presetBar = bar;
            slot.m_entryButton = o.Add<UiButton>();
            slot.m_row = row;
            slot.m_setableSymbol = free.SceneObject;
            slot.m_lockedSymbol = locked.SceneObject;
            slot.m_label = label;
        });
    }

    /// <summary>
    /// Builds the window once, together with the screen. The same window then serves whichever
    /// preset is edited.
    /// </summary>
    static UiMarchSetupPresetPopup Editor(SceneObject screen)
    {
        var window = screen.Box("Preset");
        window.Add<Canvas>();
        // Starts hidden, and is shown when the popup calls Open on the animator.
        window.SetActive(false);
        var animator = window.OpensAndCloses<UiOverlay>();
        // The headline is empty and the caption of the accept button a space, because
        // UiMarchSetupPresetPopup.Open sets both each time.
        var panel = window.QuestionPanel("");
        panel.Content.Section(UiTextTools.Localize("base.label.name"));
        var name = panel.Content.Words();
        panel.Content.Section(UiTextTools.Localize("base.setuparmy.preset_popup_colour"));
        // The row of colours is complete before the popup is added, so the popup can take its list
        // as a field.
        var colors = Colors(panel.Content.Shares(Theme.Row56, name: "Colours"));
        panel.Content.Box("Gap").Sized(height: 0);
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        var cancel = foot.Button(ButtonKind.DarkBlue, UiTextTools.Localize("base.ui.CANCEL"), height: Theme.FootButton);
        var accept = foot.Button(ButtonKind.Green, " ", height: Theme.FootButton);
        return window.Add<UiMarchSetupPresetPopup>(popup =>
        {
            popup.m_openCloseAnimator = animator;
            popup.m_dialogHeadline = panel.Title;
            popup.m_nameInput = name;
            popup.m_presetIconList = colors;
            popup.m_cancelButton = cancel.SceneObject.Share().Add<UiButton>();
            popup.m_acceptButton = accept.SceneObject.Share().Add<UiButton>();
            popup.m_saveBtnLabel = accept.Caption!;
        });
    }

    /// <summary>
    /// Makes one tile as the template and gives the list the palette by which hex texts and colours
    /// are matched.
    /// </summary>
    static UiPresetPopupColorList Colors(SceneObject line)
    {
        var tile = line.Box("Colour").Share();
        var tint = tile.Plate(Looks.Row, stopsPointer: true);
        var tick = tile.Sign(Sign.Check, Theme.Night900);
        // Anchors and pivot are all at one half and the offset is zero, which keeps the tick in
        // the middle of its tile whatever the tile's width.
        tick.SceneObject.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(Theme.Sign));
        tile.Add<Button>();
        tile.Add<UiButton>();
        // The template starts unticked, so a tile shows no tick before it is selected.
        tick.SceneObject.SetActive(false);
        var entry = tile.Add<UiPresetPopupColorEntry>(e => (e.m_tint, e.m_tick) = (tint, tick.SceneObject));
        return line.Add<UiPresetPopupColorList>(l =>
        {
            l.m_entry = entry;
            // Keys and values are matched by position, so both must come from s_colors in the same
            // order. The keys are computed from the theme: if a theme colour changes, its text
            // changes too and no longer equals the one saved with older presets.
            l.m_colors = new MappingHexToColor { m_keyList = [.. s_colors.Select(c => c.Hex)], m_valList = [.. s_colors.Select(c => c.Color)] };
        });
    }
}
