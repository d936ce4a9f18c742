/*
 * Creates the scene objects of the top bar under a screen and hands their components to a
 * UiTopBar. Build adds the parts to one line, so the order of the helper calls is the order of the
 * parts. Each helper wires up its own buttons and values, and returns just the references that
 * Build stores in the bar. Title, shortcuts and close button start inactive. TopBarButton and
 * TopBarResources later work on the fields that are filled here.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Tweens;
using Tarvenor.Ui.Widgets.Values;
using Paint = Tarvenor.Ui.Framework.Kit.Paint;

namespace Tarvenor.Ui.Hud;

/// <summary>Builds the top bar: player or screen title, resources, shop button, and the close or back button.</summary>
static class TopBarBuilder
{
    const float FACE = 72, POWER = 36;
    /// <summary>
    /// A band of gold that is strongest in the middle (0.6 at 0.5) and fades to nothing at both
    /// ends.
    /// </summary>
    static readonly Look s_vipGlow = new(Looks.Fill(0,
        Paint.Across((0, Theme.Gold400.Faded(0)), (0.5f, Theme.Gold400.Faded(0.6f)), (1, Theme.Gold400.Faded(0)))));

    /// <summary>The cells of the scrolling strip. The premium currency is outside of it.</summary>
    static readonly UiResourceType[] s_resources =
    [
        UiResourceType.Gold, UiResourceType.Brick, UiResourceType.Food, UiResourceType.Stamina,
        UiResourceType.Worship, UiResourceType.Energy, UiResourceType.Daggers,
        UiResourceType.WarScroll, UiResourceType.CraftingTome, UiResourceType.AllianceCoin, UiResourceType.AllianceToken,
    ];

    public static UiTopBar Build(SceneObject screen)
    {
        var bar = screen.Box("Top bar");
        // The anchors span the screen's upper edge, so a width of 0 means the full width. The
        // pivot at the top makes the bar extend downwards by Theme.TopBar.
        bar.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), Vector2.Zero, new(0, Theme.TopBar));
        bar.TopBarFace();
        var line = bar.Line(padding: new(24, Theme.Gap, 0, 0));
        var player = Player(line);
        var (title, fading) = Title(line);
        var (strip, cells) = Strip(line);
        var ankh = Cell(line, UiResourceType.Ankh);
        var shop = Shop(line);
        UiButton guardian = Shortcut(line, "action/m_playerProfile"), book = Shortcut(line, "action/m_craftingBook");
        var (button, sign, control) = CloseButton(line);
        return bar.Add<UiTopBar>(b =>
        {
            b.m_group = bar.Add<CanvasGroup>();
            b.m_player = player;
            b.m_title = title;
            b.m_titleCanvasGroup = fading;
            // The tweens are all components of the bar object itself, so a lookup by type could
            // not tell them apart. Each is reached through its own field.
            b.m_titleAnimation = Tween(bar, 0.15f, 0, 1);
            // The array keeps the order of the strip, from which TopBarResources derives its
            // scroll indexes. It leaves out Ankh there, so of these 12 cells at most 11 count for
            // scrolling.
            b.m_resourceContainers = [.. cells, ankh];
            b.m_scrollRect = strip;
            b.m_guardianButton = guardian;
            b.m_craftingBookButton = book;
            // at -1 the button is above the screen
            b.m_button = button;
            b.m_buttonImage = sign;
            b.m_buttonTransform = control;
            // TopBarButton plays this forwards to bring the button in and reversed to take it out.
            b.m_buttonTween = Tween(bar, 0.2f, -1, 0.5f);
            b.m_closeImage = Art.Of(Sign.Close);
            b.m_backImage = Art.Of(Sign.Back);
            b.m_barTween = Tween(bar, 0.25f, 0, 1);
        });
    }

    static SceneObject Player(SceneObject line)
    {
        var player = line.Line(12, name: "Player").Flexible();
        var face = player.Face(FACE, "", Theme.Gold400, 1);
        // the face extends below the bar
        var room = player.Box("Room for the face").Sized(FACE, Theme.TopBar);
        // The line lays out the box, not the face, so the face can hang 10 units below the box's
        // top without moving its neighbours. The anchors are set after the change of parent
        // because they refer to the new one.
        face.Transform.SetParent(room.Transform);
        face.SceneObject.Rect!.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), new(0, -10), new(FACE));
        face.Add<EmptyGraphic>();
        face.Add<Button>();
        var portrait = face.Add<UiButton>();
        var profile = face.Add<UiOpenPlayerProfileButton>(b => b.m_button = portrait);
        var name = player.Text("", Theme.Title, name: "Name");
        player.Add<UiTopBarPlayer>(p =>
        {
            p.m_face = face;
            p.m_profile = profile;
            p.m_name = name;
        });

        var power = player.Line(Theme.Tight, name: "Power").Sized(height: Theme.Button);
        // The click components sit on the whole row, so icon and number act as one button.
        power.Add<EmptyGraphic>();
        power.Add<Button>();
        power.Glyph("symbol/power", POWER);
        power.Text("", Theme.Value.In(Theme.Sand300), name: "Value").Add<UiValue>(v => v.m_dataType = UiValue.DataType.PlayerPower);
        var button = power.Add<UiButton>();
        power.Add<UiTopBarPowerButton>(b => b.m_button = button);
        Vip(player);
        return player;
    }

    static void Vip(SceneObject player)
    {
        const float icon = 48;
        var place = player.Box("VIP").Sized(height: Theme.Button);
        place.Add<HorizontalLayout>(l => l.ChildAlign = Align.MiddleLeft);
        var content = place.Line(Theme.Tight, name: "Level");
        content.Add<EmptyGraphic>();
        content.Add<Button>();
        content.Icon("action/m_vipFeatures", icon);
        var level = content.Text("", Theme.Value.In(Theme.Gold400), name: "Value");
        var fading = content.Add<CanvasGroup>();
        var button = content.Add<UiButton>();
        // The glow's window lies outside the row's layout and masks its child, so the light shows
        // only within the window and shifts neither icon nor level.
        var window = content.Box("Glow").Free();
        window.Add<RectMask>();
        var glow = window.Box("Light").Plate(s_vipGlow);
        glow.SceneObject.SetActive(false);
        // The component sits on the outer box and refers to the inner row, so it can hide or fade
        // the content without deactivating itself.
        place.Add<UiTopBarVipButton>(b =>
        {
            b.m_content = content;
            b.m_level = level;
            b.m_fading = fading;
            b.m_button = button;
            b.m_highlightGlow = glow.SceneObject.Rect!;
        });
    }

    static (UiTextFormatter, CanvasGroup) Title(SceneObject line)
    {
        var title = line.Text("", Theme.Title, name: "Title");
        title.RichText = true;
        // Title and player block are both flexible parts of the same line. The title starts
        // inactive, so the player block is the one shown first.
        title.SceneObject.Flexible().SetActive(false);
        return (title.Add<UiTextFormatter>(f => f.m_smallCapsScale = 1), title.Add<CanvasGroup>());
    }

    static (ScrollView, List<UiTopBarResourceView>) Strip(SceneObject line)
    {
        var strip = line.Box("Stocks").Sized(0, Theme.TopBar);
        strip.Add<RectMask>();
        strip.Add<EmptyGraphic>();
        var content = strip.Line(name: "Content");
        // Anchored to the strip's left edge with the pivot there too, so the content grows to the
        // right as cells are added. Its height follows the strip through the y anchors 0 and 1,
        // which is why the fitter leaves the vertical size free.
        content.Rect!.Hang(Vector2.Zero, new(0, 1), new(0, 0.5f), Vector2.Zero, Vector2.Zero);
        content.Add<SizeFitter>(f => f.Vertical = SizeFit.Free);
        // ToList creates the cells now and only once. A lazy sequence would build a new set of
        // cells each time it was enumerated.
        var cells = s_resources.Select(type => Cell(content, type)).ToList();
        return (strip.Add<ScrollView>(s =>
        {
            s.Content = content.Rect;
            s.Horizontal = true;
            s.Vertical = false;
        }), cells);
    }

    /// <summary>
    /// Serves the strip's cells and the separate Ankh cell alike. The type has to reach the value,
    /// the style, the button and, where present, the full mark, or they would describe different
    /// resources.
    /// </summary>
    static UiTopBarResourceView Cell(SceneObject line, UiResourceType type)
    {
        var cell = line.Stock<Button>(Art.Of(type));
        var value = cell.Amount.Add<UiValue>(v =>
        {
            v.m_dataType = UiValue.DataType.TotalResourceAmount;
            v.m_optionalResourceType = type;
        });
        cell.Amount.Add<UiStyleByResourceState>(s =>
        {
            s.m_resourceType = type;
            s.m_target = cell.Amount.Skin();
        });
        // Only these three types get a mark for a full store.
        if (type is UiResourceType.Gold or UiResourceType.Brick or UiResourceType.Food) MarkWhenFull(cell, type);
        var button = cell.Add<UiButton>();
        cell.Add<UiTopBarResourceButton>(b =>
        {
            b.m_button = button;
            b.m_resource = type;
        });
        return cell.Add<UiTopBarResourceView>(v =>
        {
            v.m_value = value;
            v.m_container = cell.SceneObject;
            v.m_button = button;
            v.m_fallOutTargetPosition = Ground(cell.SceneObject);
        });
    }

    static void MarkWhenFull(StockPart cell, UiResourceType type)
    {
        var mark = cell.SceneObject.Box("Full");
        mark.Rect!.Stretch();
        // The strip cuts off what extends beyond its first cell, so the mark is at most as wide as the cell's icon.
        var words = mark.FootTag("", Theme.Warning, new(28, -20), icon: 56 - 2 * Theme.Tight);
        // Only the mark is hidden. Its indicator sits on the cell, so it stays active and can show
        // the mark later.
        mark.SetActive(false);
        cell.Add<UiStoreFullIndicator>(i =>
        {
            i.m_resource = type;
            i.m_mark = mark;
            i.m_words = words;
        });
    }

    static SceneObject Shop(SceneObject line)
    {
        var shop = line.Line(name: "Shop");
        var more = shop.Tool(Sign.Plus, ButtonKind.Green);
        var button = more.Add<UiButton>();
        // Uses the same component and type as the Ankh cell's own button, so a click on either is
        // handled alike.
        more.Add<UiTopBarResourceButton>(b =>
        {
            b.m_button = button;
            b.m_resource = UiResourceType.Ankh;
        });
        shop.Add<UiTopBarPremiumButtonSwitcher>(s => s.m_backgroundLarge = more.SceneObject);
        return shop;
    }

    static UiButton Shortcut(SceneObject line, string icon)
    {
        // The icon's path also serves as the object's name.
        var shortcut = line.Box(icon).Sized(Theme.Tool, Theme.Tool);
        shortcut.Icon(icon, Theme.Tool);
        shortcut.Add<EmptyGraphic>();
        shortcut.Add<Button>();
        shortcut.SetActive(false);
        return shortcut.Add<UiButton>();
    }

    /// <summary>The outer object keeps its place in the layout while the button slides in.</summary>
    static (UiButton, Image, RectTransform) CloseButton(SceneObject line)
    {
        var place = line.Box("Way back").Sized(Theme.Tool, Theme.Tool);
        var tool = place.Tool(Sign.Close);
        tool.Add<UiBrowseMark>();
        place.Add<CanvasGroup>(g => g.IgnoreParents = true);           // takes clicks below an overlay, too
        // TopBarButton takes this object's active state as the sign that the button is shown. If
        // it started active, the first Enable would return before starting the slide.
        place.SetActive(false);
        // The Button is on the inner tool and the UiButton on the outer object, so the reference
        // is set by hand. The returned transform is the inner one: that is what moves.
        return (place.Add<UiButton>(b => b.m_button = (Button)tool.Control), tool.Sign!, tool.SceneObject.Rect!);
    }

    static UiFloatTween Tween(SceneObject bar, float seconds, float from, float to) =>
        bar.Add<UiFloatTween>(t =>
        {
            t.m_durationSec = seconds;
            t.m_minValue = from;
            t.m_maxValue = to;
        });

    /// <summary>Adds the point where the flights of spent amounts end.</summary>
    static RectTransform Ground(SceneObject cell)
    {
        const float below = 96;
        var ground = cell.Box("Ground").Free().Rect!;
        // A point without size, 96 units below the centre of the cell. It is free of the layout,
        // so it takes no room in the cell.
        ground.Hang(new(0.5f), new(0.5f), new(0.5f), new(0, -below), Vector2.Zero);
        return ground;
    }
}
