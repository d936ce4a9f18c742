/*
 * Shows the interface kit's colours, text kinds and buttons as rows built from three tables. Fill
 * writes the rows from top to bottom: colours, texts, one row of buttons for each control state, a
 * busy row and a row with prices and tool buttons. A new table entry appears without further code,
 * but headings and captions are plain text and have to be kept in step by hand.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Kit;

/// <summary>Colours, kinds of text, and buttons of all kinds in all states.</summary>
[SceneBuilder("Gallery.KitButtons")]
sealed class ButtonsPage() : KitPage("Colours, texts, buttons")
{
    /// <summary>
    /// Used by the state rows and the price row alike, so that their buttons begin at the same x.
    /// </summary>
    const float LabelWidth = 176;

    /// <summary>
    /// Fourteen entries fill two rows of seven; a fifteenth would open a third row.
    /// </summary>
    static readonly (string Name, Color Color)[] s_colors =
    [
        ("Night900", Theme.Night900), ("Night800", Theme.Night800), ("Night700", Theme.Night700), ("Night600", Theme.Night600),
        ("Line", Theme.Line), ("Mist400", Theme.Mist400), ("Sand300", Theme.Sand300),
        ("Sand100", Theme.Sand100), ("Gold400", Theme.Gold400), ("Gold700", Theme.Gold700), ("Turquoise400", Theme.Turquoise400),
        ("Positive", Theme.Positive), ("Negative", Theme.Negative), ("Warning", Theme.Warning),
    ];
    /// <summary>
    /// The sizes in the names are typed in, not read from the kind. If a size changes in Theme,
    /// change its name here as well.
    /// </summary>
    static readonly (string Name, TextKind Kind)[] s_texts =
    [
        ("Title 40", Theme.Title), ("Subtitle 32", Theme.Subtitle), ("Heading 26", Theme.Heading), ("Value 24", Theme.Value), ("Body 24", Theme.Body),
        ("Quiet 24", Theme.Quiet), ("Strong 20", Theme.Strong), ("Small 20", Theme.Small), ("Label 20", Theme.Label),
    ];
    static readonly (string Caption, ButtonKind Kind)[] s_buttons =
    [
        ("Train", ButtonKind.Green), ("Speed up", ButtonKind.Yellow), ("Buy", ButtonKind.Instant), ("Details", ButtonKind.LightBlue),
        ("Cancel", ButtonKind.DarkBlue), ("Claim", ButtonKind.Purple), ("Fill up", ButtonKind.GetEnergy), ("Attack", ButtonKind.Red),
    ];

    protected override void Fill(SceneObject page)
    {
        foreach (var seven in s_colors.Chunk(7)) AddColors(page, seven);
        var texts = page.Shares(48);
        foreach (var (name, kind) in s_texts) texts.Text(name, kind).SceneObject.Share();

        page.Section("Buttons: eight kinds, five states");
        // The rows come from the enum, so a new control state gets its own row, captioned with its
        // name.
        foreach (var state in Enum.GetValues<ControlState>()) AddButtons(page, state.ToString(), part => Pose(part, state));
        // Busy is a property of the button and not a control state, so it cannot come from the
        // loop above.
        AddButtons(page, "Busy", part => part.Busy = true);
        AddPrices(page.Line().Sized(height: Theme.PriceButton));
    }

    static void AddColors(SceneObject page, (string Name, Color Color)[] colors)
    {
        var line = page.Shares(80);
        foreach (var (name, color) in colors)
        {
            var cell = line.Column(Theme.Tight).Share();
            // The edge keeps a swatch visible where its colour equals the page's background, as
            // Night900 does.
            cell.Box(name).Sized(height: 48).Plate(new(Looks.Fill(8, color), Looks.Edge(8, 1.5f, Theme.Line)));
            cell.Text(name, Theme.Label);
        }
    }

    static void AddButtons(SceneObject page, string name, Action<ButtonPart> pose)
    {
        var line = page.Shares(Theme.Button);
        line.Text(name, Theme.Label).SceneObject.Sized(width: LabelWidth);
        foreach (var (caption, kind) in s_buttons)
        {
            var part = line.Button(kind, caption);
            part.SceneObject.Share();
            // Runs once for each button, after it has been created and sized, so the callback may
            // change the finished part.
            pose(part);
        }
    }

    static void AddPrices(SceneObject line)
    {
        line.Text("With price", Theme.Label).SceneObject.Sized(width: LabelWidth);
        line.Button(ButtonKind.Instant, "Finish now", null, "120", Theme.PriceButton, "resource/m_ankh").SceneObject.Sized(width: 216);
        line.Button(ButtonKind.Green, "Upgrade", Sign.Clock, "2:14:09", Theme.PriceButton).SceneObject.Sized(width: 216);
        // Without a height argument this button keeps the default height, unlike the two before
        // it, which ask for Theme.PriceButton.
        line.Button(ButtonKind.Instant, "Buy", price: "60", glyph: "resource/m_ankh").SceneObject.Sized(width: 216);
        line.Button(ButtonKind.LightBlue, "Write", Sign.Mail).SceneObject.Sized(width: 216);
        line.Tool(Sign.Close);
        Pose(line.Tool(Sign.Info, ButtonKind.LightBlue), ControlState.Highlighted);
        line.Tool(Sign.Gift, ButtonKind.Purple).SceneObject.Badge(7);
        Pose(line.Tool(Sign.Plus, ButtonKind.Green), ControlState.Pressed);
        line.Tool(Sign.Close, ButtonKind.Red).SceneObject.Badge(120);
        line.Tool(Sign.Eye);
        Pose(line.Tool(Sign.Minus), ControlState.Disabled);
    }
}
