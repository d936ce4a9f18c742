/*
 * Assembles troop widgets in code and wires their parts to the components that fill them later.
 * TroopSlot is the common base: TroopSetupRow puts it beside a slider, and TroopTile puts it above
 * an amount. RallyArmy combines TroopGrid and TroopTile with a guardian line, and TierSection
 * places a TierFrame in a clickable headline. Child objects are built first, because the component
 * added at the end takes references to them. Names, amounts and numerals stay empty until those
 * components get their data.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Scrolling;
using Tarvenor.Ui.Widgets.Sliders;

namespace Tarvenor.Ui.Widgets.Troops;

/// <summary>Builds the troop widgets that several screens share.</summary>
public static class TroopParts
{
    /// <summary>
    /// TroopTile sets no size for itself; the cells of TroopGrid give it these, which leave 24
    /// units of width beside the picture of 96.
    /// </summary>
    const float TILE_WIDTH = 120, TILE_HEIGHT = 152;

    /// <summary>The picture of a troop. The caller may give it labels for the name and the amount.</summary>
    public static UiTroopSlot3 TroopSlot(this SceneObject parent, float size)
    {
        var picture = parent.GameIcon(size, UiIcon.DataType.TroopType);
        var room = picture.SceneObject;
        // A little over a third of the picture: 96 gives 32 + 4 = 36.
        var attribute = room.GameIcon(MathF.Round(size / 3 + 4), UiIcon.DataType.TroopAttribute);
        // The padlock is the parent of the returned sign, so hiding it also hides what surrounds
        // the sign.
        var padlock = room.Icon("symbol/lock", Theme.Sign).Transform.Parent!.SceneObject;
        HangInCorner(attribute.SceneObject);
        HangInCorner(padlock);
        padlock.SetActive(false);
        return room.Add<UiTroopSlot3>(s =>
        {
            s.m_troopIcon = picture;
            s.m_typeIcon = attribute;
            s.m_lock = padlock;
        });

        // The attribute and the padlock share this corner and offset, and both keep their size.
        static void HangInCorner(SceneObject o) => o.Rect!.Hang(new(1, 0), new(1, 0), new(1, 0), new(4, -4), o.Rect.Size);
    }

    public static UiTierLevelFrame TierFrame(this SceneObject parent)
    {
        const float width = 64, height = 32;
        var frame = parent.Box("Tier").Sized(width, height);
        var skin = frame.Plate(Looks.Pill(Theme.Gold700)).Skin();
        var number = frame.Text("", Theme.Strong, Align.MiddleCenter, "Numeral");
        number.SceneObject.Rect!.Stretch();
        return frame.Add<UiTierLevelFrame>(f =>
        {
            f.m_skin = skin;
            f.m_numberLbl = number;
        });
    }

    /// <summary>A tier's headline and, below it, the object that `content` builds for its troops.</summary>
    public static UiTierSeparator TierSection(this SceneObject column, Func<SceneObject, SceneObject> content)
    {
        const float height = 40;
        var line = column.Line(Theme.Tight, name: "Tier headline").Sized(height: height);
        // The headline has no picture of its own; the empty graphic gives its button an area to
        // hit.
        line.Add<EmptyGraphic>();
        line.Text(UiTextTools.Localize("base.label.tier"), Theme.Heading, name: "Title");
        var frame = line.TierFrame();
        line.Box("Line").Sized(0, 2).Flexible().Plate(Looks.SectionLine);
        var arrow = line.Sign(Sign.Down, Theme.Sand300, Theme.SmallSign);
        line.Add<Button>();
        var button = line.Add<UiButton>();
        // Built after the headline, so that the troops follow it in the column, and before the
        // toggle, which needs them as its target.
        var troops = content(column);
        var toggle = line.Add<UiVisibilityToggle>(t =>
        {
            t.m_button = button;
            t.m_target = troops;
            t.m_targetImage = arrow;
            t.m_imageVisible = Art.Of(Sign.Down);
            t.m_imageInvisible = Art.Of(Sign.Next);
        });
        return line.Add<UiTierSeparator>(s =>
        {
            s.m_tierLevelFrame = frame;
            s.m_visibilityToggle = toggle;
        });
    }

    /// <param name="bestFit">Makes the picture a button that asks the host for the best amount.</param>
    public static UiTroopSetupEntry TroopSetupRow(this SceneObject parent, bool bestFit = false)
    {
        const float textWidth = 256;
        var row = parent.Row(name: "Troop").SceneObject;
        row.Get<HorizontalLayout>()!.Spacing = 12;
        var slot = row.TroopSlot(Theme.Row72);
        // The fixed width lets the sliders of several rows start at the same place, however long
        // the names are.
        var texts = row.Column(0, name: "Texts").Sized(width: textWidth);
        // The label lies beside the slot, not in it, but the slot holds the reference.
        slot.m_troopName = texts.Text("", Theme.Value, name: "Name");
        var amounts = texts.Line(Theme.Tight, name: "Amounts");
        var chosen = amounts.Text("", Theme.Value.In(Theme.Gold400), name: "Chosen");
        var available = amounts.Text("", Theme.Small, name: "Available");
        var minus = row.Tool(Sign.Minus).Add<UiConstantPressButton>();
        var slider = row.Slider<UiSliderInScrollRect>();
        slider.SceneObject.Flexible();
        // UiSliderInScrollRect looks for its list through this component. Without it a press would
        // set the amount even while the list is scrolling fast.
        slider.Add<UiPassOppositeDragToScrollRect>();
        slider.Control.WholeNumbers = true;
        var plus = row.Tool(Sign.Plus).Add<UiConstantPressButton>();
        return row.Add<UiTroopSetupEntry>(e =>
        {
            e.m_troopSlot = slot;
            e.m_troopCurrentAmount = chosen;
            e.m_troopMaxAmount = available;
            e.m_troopAmountSlider = slider.Control;
            e.m_buttonMinus = minus;
            e.m_buttonPlus = plus;
            e.m_troopImageButton = bestFit ? MakeButton(slot.SceneObject) : null;
        });
    }

    /// <summary>A grid for troop tiles, with as many columns as fit.</summary>
    public static SceneObject TroopGrid(this SceneObject parent)
    {
        var grid = parent.Box("Troops");
        grid.Add<GridLayout>(g =>
        {
            g.Cell = new(TILE_WIDTH, TILE_HEIGHT);
            g.Spacing = new(Theme.Gap);
        });
        return grid;
    }

    /// <summary>The template of a troop grid's list.</summary>
    public static T TroopTile<T>(this SceneObject grid) where T : UiTroopTile, new()
    {
        const float picture = 96;
        var tile = grid.Box("Troop");
        tile.Plate(Looks.Row, stopsPointer: true);
        tile.Add<VerticalLayout>(l =>
        {
            l.Padding = new(Theme.Tight);
            l.Spacing = Theme.Tight;
            l.ChildAlign = Align.MiddleCenter;
            l.FillsBreadth = false;
        });
        var slot = tile.TroopSlot(picture);
        // UiApostateTroops colours this label for every entry it adds, so a tile used as its
        // template must have one.
        slot.m_amountLbl = tile.Text("", Theme.Value, Align.MiddleCenter, "Amount");
        return tile.Add<T>(t => t.m_troopSlot = slot);
    }

    /// <summary>It starts collapsed.</summary>
    public static UiRallyArmy RallyArmy(this SceneObject parent)
    {
        var army = parent.Column(name: "Army");
        var leader = army.Line(name: "Guardian");
        var guardian = leader.GameIcon(Theme.Row72, UiIcon.DataType.GuardianType);
        var level = leader.Text("", Theme.Value, name: "Level");
        var grid = army.TroopGrid();
        var tile = grid.TroopTile<UiTroopTile>();
        // The tile in the grid serves the list as its template, not as a troop to show.
        var troops = grid.Add<UiApostateTroops>(l => l.m_entry = tile);
        // Matches UiRallyArmy, whose Collapsed starts as true. Its Initialize activates the object
        // before it fills the grid, so the list has woken by then.
        army.SetActive(false);
        return army.Add<UiRallyArmy>(a =>
        {
            a.m_troopsGrid = troops;
            a.m_guardianContainer = leader;
            a.m_guardian = guardian;
            a.m_guardianLevel = level;
        });
    }

    /// <summary>
    /// Makes an object clickable; TroopSetupRow calls it only for bestFit and otherwise leaves the
    /// entry's image button null.
    /// </summary>
    static UiButton MakeButton(SceneObject o)
    {
        o.Add<EmptyGraphic>();
        o.Add<Button>();
        return o.Add<UiButton>();
    }
}
