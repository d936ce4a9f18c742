/*
 * Shows the grid of cells in a Myra desktop that is replaced as a whole by each Build. Cell
 * creates the widgets of one cell and stores its amount and bar in _cells, through which Change
 * reaches them without a search; Layout and Draw pass straight on to the desktop. The field
 * initializers read the current stylesheet, so MyraEnvironment.Game has to be set before an
 * instance is created, as MyraWindow does.
 */
using FontStashSharp;
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.Brushes;
using Myra.Graphics2D.TextureAtlases;
using Myra.Graphics2D.UI;
using Myra.Graphics2D.UI.Styles;

namespace Tarvenor.Benchmarks;

/// <summary>The scene in Myra's widgets. Icons, glyphs and panels share one texture, so all of it is one draw.</summary>
sealed class MyraUi : IUi
{
    static readonly IBrush s_back = Brush(Scene.PanelColor), s_border = Brush(Scene.BorderColor),
        s_fill = Brush(Scene.BarColor), s_track = Brush(Scene.TrackColor);

    readonly TextureRegion _icon = Stylesheet.Current.Atlas["icon-star"];
    /// <summary>
    /// The stylesheet's label font serves only as the way to its font system, which then supplies
    /// the size of the scene. The cast throws if the stylesheet's font is not a dynamic one.
    /// </summary>
    readonly SpriteFontBase _font = ((DynamicSpriteFont)Stylesheet.Current.LabelStyle.Font).FontSystem.GetFont(Scene.FontSize);
    Desktop _desktop = new();
    (Label Amount, HorizontalProgressBar Bar)[] _cells = [];

    public int Nodes => _desktop.CalculateTotalWidgets(true);

    public void Build(int cells)
    {
        // Has to be allocated before the loop, because Cell writes to it.
        _cells = new (Label, HorizontalProgressBar)[cells];
        var grid = new Grid
        {
            DefaultColumnProportion = new Proportion(ProportionType.Pixels, Scene.CellWidth),
            DefaultRowProportion = new Proportion(ProportionType.Pixels, Scene.CellHeight),
        };
        for (int i = 0; i < cells; i++)
        {
            var cell = Cell(i);
            // Cells fill the grid row by row: cell 45 goes to column 5 (45 % 20) of row 2 (45 /
            // 20).
            Grid.SetColumn(cell, i % Scene.Columns);
            Grid.SetRow(cell, i / Scene.Columns);
            grid.Widgets.Add(cell);
        }
        // the desktop has the size of the scene and is larger than the window: everything is drawn, and the driver clips it
        var bounds = new Rectangle(0, 0, Scene.Columns * Scene.CellWidth, Scene.Rows(cells) * Scene.CellHeight);
        // The field is never null, so the first Build disposes of the empty desktop from the
        // initializer. For 2,000 cells the new bounds are 3200 by 4800, against a back buffer of
        // 64 by 64.
        _desktop.Dispose();
        _desktop = new Desktop { Root = grid, BoundsFetcher = () => bounds };
    }

    public void Change(int cell, string amount, float share)
    {
        _cells[cell].Amount.Text = amount;
        _cells[cell].Bar.Value = share;
    }

    public void Layout() => _desktop.UpdateLayout();
    public void Draw() => _desktop.RenderVisual();

    Panel Cell(int i)
    {
        var (name, amount) = (Text(Scene.NameOf(i), Scene.Name), Text(Scene.AmountOf(i), Scene.Amount));
        var bar = new HorizontalProgressBar
        {
            Maximum = 1,
            Value = 0.5f,
            Left = Scene.Bar.X,
            Top = Scene.Bar.Y,
            Width = Scene.Bar.Width,
            Height = Scene.Bar.Height,
            Background = s_track,
            Filler = s_fill,
        };
        _cells[i] = (amount, bar);
        var icon = new Image { Renderable = _icon, Left = Scene.Icon.X, Top = Scene.Icon.Y, Width = Scene.Icon.Width, Height = Scene.Icon.Height };
        return new Panel { Background = s_back, Border = s_border, BorderThickness = new Thickness(1), Widgets = { icon, name, amount, bar } };
    }

    Label Text(string text, (int X, int Y) place) => new() { Text = text, Left = place.X, Top = place.Y, Font = _font, TextColor = Color(Scene.TextColor) };

    static SolidBrush Brush(uint color) => new(Color(color));
    /// <summary>
    /// The scene's colors are ARGB, while this constructor takes red, green, blue, alpha. Each cast
    /// keeps only the lowest eight bits: 0xFF20303A becomes 0x20, 0x30, 0x3A and 0xFF.
    /// </summary>
    static Color Color(uint argb) => new((byte)(argb >> 16), (byte)(argb >> 8), (byte)argb, (byte)(argb >> 24));
}
