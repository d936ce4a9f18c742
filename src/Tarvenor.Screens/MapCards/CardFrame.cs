using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Bookmarks;
using Tarvenor.Ui.Screens.QuickGuides;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Places;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>The frame that the cards of all map entities share: a picture above two tools, the texts, and a column of buttons.</summary>
/// <param name="Picture">A square of `PICTURE` units.</param>
/// <param name="Tools">The line below the picture. It holds the bookmark button.</param>
/// <param name="Head">The line for the name and the level.</param>
/// <param name="Body">The column that holds the head and what follows it.</param>
sealed record CardFrame(SceneObject Picture, SceneObject Tools, SceneObject Head, SceneObject Body, SceneObject Buttons)
{
    public const float PICTURE = 120;
    const float BUTTON_WIDTH = 232;

    public static CardFrame Build(SceneObject screen)
    {
        screen.Add<UiSelectionAboveCard>();
        var line = screen.MapCard().Line(24, align: Align.UpperLeft, name: "Card");
        var left = line.Column(Theme.Tight, name: "Left").Sized(width: PICTURE);
        var picture = left.Box("Picture").Sized(PICTURE, PICTURE);
        MakeJumpButton(picture);
        var tools = left.Line(Theme.Tight, name: "Tools");
        var bookmark = tools.Tool(Sign.Pin).Add<UiButton>();
        bookmark.Add<UiCreateBookmarkButton>(b => b.m_button = bookmark);
        var body = line.Column(Theme.Tight, name: "Texts").Share();
        var head = body.Line(name: "Head");
        return new(picture, tools, head, body, line.Column(Theme.Tight, name: "Buttons").Sized(width: BUTTON_WIDTH));
    }

    /// <summary>A click on the card's picture brings its entity to the middle, clear of the card.</summary>
    static void MakeJumpButton(SceneObject picture)
    {
        picture.Add<EmptyGraphic>();
        picture.Add<Button>();
        var button = picture.Add<UiButton>();
        picture.Add<UiJumpToSelectionButton>(b => b.m_button = button);
    }

    public QuickGuideButton GuideButton(QuickGuideTabType tab)
    {
        var button = Tools.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        return button.Add<QuickGuideButton>(b =>
        {
            b.m_button = button;
            b.m_tabToOpen = tab;
        });
    }

    public Text Title(string text = "") => Head.Text(text, Theme.Subtitle, name: "Name");

    public Text Level()
    {
        var level = Head.Text("", Theme.Value, name: "Level");
        level.Get<LayoutElement>()!.MinWidth = -1;
        return level;
    }

    public Text Hint(string name = "Hint") => Body.HintLines(most: 4, name);

    /// <summary>Ends the head with the button that tells the alliance about the entity.</summary>
    public void ShareButton()
    {
        Head.Box("Space").Sized(0, 0).Flexible();
        Head.ShareButton();
    }

    /// <summary>A line for `Fact`s.</summary>
    public SceneObject Facts() => Body.Line(24, name: "Facts");

    /// <summary>The note that takes the place of the attack button.</summary>
    public SceneObject OutOfRange() =>
        Buttons.Lines(UiTextTools.Localize("base.map.out_of_range"), Theme.Small.In(Theme.Warning), most: 4, Align.UpperCenter, "Out of range").SceneObject;

    public UiButton Button(ButtonKind kind, string key) => Button(Buttons, kind, key);

    public static UiButton Button(SceneObject parent, ButtonKind kind, string key) => parent.Button(kind, UiTextTools.Localize(key)).Add<UiButton>();
}
