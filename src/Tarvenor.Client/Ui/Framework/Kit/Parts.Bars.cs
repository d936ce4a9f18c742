/*
 * Builds the bars along the edges of a screen and the cells that stand in them. Each bar hangs on
 * an edge with anchors that span the parent's width, gets its plate and lines, and in the case of
 * TopBar and Tabs a row that places the cells. The builders return a part or an object through
 * which the caller later reaches the texts, badges and controls. Several of them find boxes again
 * by their place in the hierarchy, so the order and the nesting in which Stock and the icons are
 * created matter.
 */
namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The bars at the top and bottom of a screen.</summary>
public static partial class Parts
{
    /// <summary>
    /// The thickness of the gold lines, and also the margin that the highlight of a tab or an
    /// action leaves free.
    /// </summary>
    const float BarLine = 2;

    /// <summary>A top bar with the title, resource amounts and the close button.</summary>
    /// <param name="icons">The icons of the resources, from left to right.</param>
    public static TopBarPart TopBar(this SceneObject screen, string title, params string[] icons)
    {
        var top = screen.Box("Top bar");
        // The anchors span the parent's width and the size is added to that span, so a width of 0
        // means exactly as wide as the screen.
        top.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), Vector2.Zero, new(0, Theme.TopBar));
        top.TopBarFace();
        var line = top.Line(padding: new(24, Theme.Gap, 0, 0));
        var text = line.Text(title, Theme.Title, name: "Title");
        // The title takes up the spare width and so pushes the amounts and the close button to the
        // right end.
        text.SceneObject.Flexible();
        // ToList creates the cells right here. Select alone is lazy: the cells would appear only
        // when the amounts are read, behind the close button, and once more with each further
        // reading.
        var amounts = icons.Select(line.Stock).ToList();
        var close = line.Tool(Framework.Sign.Close);
        return top.Add<TopBarPart>(p =>
        {
            p.Title = text;
            p.Close = close;
            p.Amounts = amounts;
        });
    }

    /// <summary>Gives the object the background of the top bar.</summary>
    public static void TopBarFace(this SceneObject bar)
    {
        const float shade = 8;
        bar.Plate(Looks.Bar, stopsPointer: true);
        // Starts where the bar ends, so this shade falls on the 8 units below it, while the gold
        // line takes up the bar's own last 2 units.
        bar.Strip(Looks.UnderBar, Theme.TopBar, shade);
        bar.Strip(Looks.GoldLine, Theme.TopBar - BarLine, BarLine);
    }

    /// <summary>Up to eight tabs of a full screen. The toggles join their group in this order; badges are attached to the "Icon" objects.</summary>
    public static TabsPart Tabs(this SceneObject screen, int chosen, params (string Name, string Icon)[] tabs)
    {
        const int many = 8;
        // Seven wide tabs need 7 * 176 = 1232 units and eight narrow ones 8 * 160 = 1280. A ninth
        // would bring the row to 1440.
        const float wide = 176, narrow = 160;
        var foot = screen.Box("Tabs");
        foot.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 0), Vector2.Zero, new(0, Theme.BottomBar));
        foot.Plate(Looks.Bar, stopsPointer: true);
        foot.Strip(Looks.GoldLine, 0, BarLine);
        var line = foot.Line(0, align: Align.MiddleCenter);
        var group = line.Add<ToggleGroup>();
        var badges = new List<BadgePart>();
        // The badges have the same indices as the tabs. If `chosen` is not an index of a tab, such
        // as -1, no tab starts switched on.
        for (int i = 0; i < tabs.Length; i++) badges.Add(line.Tab(tabs[i].Name, tabs[i].Icon, tabs.Length < many ? wide : narrow, group, i == chosen));
        return foot.Add<TabsPart>(p => (p.Group, p.Badges) = (group, badges));
    }

    /// <summary>The bar at the bottom of the in-game screen.</summary>
    public static SceneObject BottomBar(this SceneObject screen)
    {
        var bar = screen.Box("Bottom bar");
        bar.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 0), Vector2.Zero, new(0, Theme.BottomBar));
        // The plate is on a child of its own, so the face can be resized without moving what the
        // caller adds to the bar.
        bar.Box("Face").Free().Plate(Looks.CornerBar, stopsPointer: true);
        return bar;
    }

    /// <summary>A button with an icon above its name.</summary>
    /// <param name="icon">Group and key, such as "action/m_map".</param>
    public static ActionPart Action<TControl>(this SceneObject line, string icon, string name, float width = 176) where TControl : Selectable, new()
    {
        const float picture = 64, text = 32, edge = 4;
        var action = line.Box(name == "" ? "Action" : name).Sized(width, Theme.BottomBar);
        action.Add<EmptyGraphic>();
        var light = action.Box("Light").Plate(Looks.ChosenTab);
        light.SceneObject.Rect!.Stretch(edge, 0, edge, BarLine);
        var image = action.Icon(icon, picture);
        // The icon's image lies inside a box of its own. That box is what has to be placed, and
        // the badge hangs on its corner.
        var place = image.Transform.Parent!.SceneObject;
        place.Rect!.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), new(0, -Theme.Tight), new(picture));
        var caption = action.Text(name, Theme.Strong, Align.MiddleCenter, "Caption");
        // The negative width is taken off the parent's: with a width of 176 the caption gets 176 -
        // 8 = 168.
        caption.SceneObject.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 0), new(0, Theme.Tight), new(-2 * edge, text));
        var badge = place.Badge();
        action.Add<TControl>();
        var part = action.Add<ActionPart>(p =>
        {
            p.Light = light;
            p.Picture = image;
            p.Caption = caption;
            p.Badge = badge;
        });
        // Has to follow the initializer, which hands over the light, picture and caption. It sets
        // the resting look at once, without waiting for a first change of state.
        part.Show(ControlState.Normal, instant: true);
        return part;
    }

    /// <summary>A clickable resource amount for the top bar.</summary>
    public static StockPart Stock<TControl>(this SceneObject line, string icon) where TControl : Selectable, new()
    {
        // Stock returns the amount's text, which lies in the pill, which lies in the cell; hence
        // two steps up. Another box in between would put the control on the wrong object.
        var cell = line.Stock(icon).Transform.Parent!.Parent!.SceneObject;
        cell.Add<EmptyGraphic>();
        cell.Add<TControl>();
        // The pill is the first child only because Stock creates it before the icon.
        var pill = cell.Transform.Child(0).SceneObject;
        return cell.Add<StockPart>(p => (p.Pill, p.Amount) = (pill.Get<Plate>()!, pill.GetInChildren<Text>(inactive: true)!));
    }

    /// <summary>
    /// The pill is 40 high in a cell of 56, which leaves 8 above and below. It starts 16 from the
    /// left, so the icon covers its first 40 units, and the amount begins a small gap after that.
    /// The text stays empty until the caller fills it.
    /// </summary>
    static Text Stock(this SceneObject line, string icon)
    {
        const float width = 200, height = 40, picture = 56, inset = 16;
        var cell = line.Box(icon).Sized(width, picture);
        var pill = cell.Box("Pill");
        pill.Rect!.Stretch(inset, (picture - height) / 2, 0, (picture - height) / 2);
        pill.Plate(Looks.Stock);
        var image = cell.Icon(icon, picture);
        image.Transform.Parent!.SceneObject.Rect!.Hang(new(0, 0.5f), new(0, 0.5f), new(0, 0.5f), Vector2.Zero, new(picture));
        var amount = pill.Text("", Theme.Value, Align.MiddleRight, "Amount");
        amount.SceneObject.Rect!.Stretch(picture - inset + Theme.Tight, 0, Theme.Gap, 0);
        return amount;
    }

    /// <summary>
    /// Laid out like Action, but the control is a choice in the group. It returns the badge, which
    /// hangs on the icon's box and not on the tab.
    /// </summary>
    static BadgePart Tab(this SceneObject line, string name, string icon, float width, ToggleGroup group, bool on)
    {
        const float picture = 64, text = 32, edge = 4;
        var tab = line.Box(name).Sized(width, Theme.BottomBar);
        tab.Add<EmptyGraphic>();
        var light = tab.Box("Light").Plate(Looks.ChosenTab);
        light.SceneObject.Rect!.Stretch(edge, 0, edge, BarLine);
        var image = tab.Icon(icon, picture).Transform.Parent!.SceneObject;
        image.Rect!.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), new(0, -Theme.Tight), new(picture));
        var caption = tab.Text(name, Theme.Strong, Align.MiddleCenter, "Caption");
        caption.SceneObject.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 0), new(0, Theme.Tight), new(-2 * edge, text));
        AddChoice(tab, group, light, caption, Theme.Sand100, on);
        return image.Badge();
    }

    /// <summary>A horizontal strip across the parent, `top` units below its upper edge.</summary>
    static void Strip(this SceneObject o, Look look, float top, float height)
    {
        var strip = o.Box("Strip").Free();
        // Upwards is positive, so the distance from the upper edge is negated.
        strip.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), new(0, -top), new(0, height));
        strip.Plate(look);
    }
}
