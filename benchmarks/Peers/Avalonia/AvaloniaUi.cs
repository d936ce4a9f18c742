/*
 * Shows the grid of cells in one headless Avalonia window and lets the benchmark time change,
 * layout and drawing separately. Build creates the controls and keeps in _cells the two of each
 * cell that change later; Change writes to those, Layout updates the window at once, and Draw runs
 * the waiting jobs and then one render tick. Change needs a Build before it, because _cells starts
 * empty. The window and the icon outlive a Build, while the grid and its cells are replaced.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.Controls.Primitives;
using Avalonia.Controls.Templates;
using Avalonia.Headless;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Media.Immutable;
using Avalonia.Platform;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Tarvenor.Benchmarks;

/// <summary>The scene in Avalonia's controls, with the smallest templates that work.</summary>
sealed class AvaloniaUi : IUi
{
    static readonly IBrush s_panel = Brush(Scene.PanelColor), s_border = Brush(Scene.BorderColor), s_text = Brush(Scene.TextColor),
        s_fill = Brush(Scene.BarColor), s_track = Brush(Scene.TrackColor);
    static readonly FontFamily s_font = new("fonts:Inter#Inter");

    /// <summary>
    /// No theme supplies templates, so the window needs this one. The binding hands the window's
    /// Content to the presenter; without it the grid would not enter the visual tree.
    /// </summary>
    static readonly FuncControlTemplate<Window> s_windowTemplate = new((window, names) => new ContentPresenter
    {
        Name = "PART_ContentPresenter",
        [!ContentPresenter.ContentProperty] = window[!ContentControl.ContentProperty],
    }.RegisterInNameScope(names));

    /// <summary>
    /// The progress bar finds PART_Indicator through the name scope and sets its width from Value,
    /// so the name and the registration are both needed. With a value of 0.5 and a bar 104 wide,
    /// the indicator is 52 wide and, aligned left, grows to the right.
    /// </summary>
    static readonly FuncControlTemplate<ProgressBar> s_barTemplate = new((_, names) => new Border
    {
        Background = s_track,
        Child = new Border { Name = "PART_Indicator", Background = s_fill, HorizontalAlignment = HorizontalAlignment.Left }.RegisterInNameScope(names),
    });

    readonly WriteableBitmap _icon = new(new PixelSize(32, 32), new Vector(96, 96), PixelFormat.Bgra8888, AlphaFormat.Premul);
    readonly Window _window = new() { Template = s_windowTemplate };
    (TextBlock Amount, ProgressBar Bar)[] _cells = [];

    /// <summary>
    /// Counts the parts that templates create, too, but not the window itself. Templates are
    /// applied during layout, so the number is complete only after Layout.
    /// </summary>
    public int Nodes => _window.GetVisualDescendants().Count();

    public void Build(int cells)
    {
        _cells = new (TextBlock, ProgressBar)[cells];
        var grid = new UniformGrid { Columns = Scene.Columns, Rows = Scene.Rows(cells) };
        for (int i = 0; i < cells; i++) grid.Children.Add(Cell(i));
        // The window is as large as the whole scene, so the uniform grid gives each cell exactly
        // its size: 2,000 cells make 100 rows, and a window of 3200 by 4800.
        _window.Width = Scene.Columns * Scene.CellWidth;
        _window.Height = Scene.Rows(cells) * Scene.CellHeight;
        _window.Content = grid;
        // Only the first Build shows the window. Later ones swap the content of the visible
        // window.
        if (!_window.IsVisible) _window.Show();
    }

    public void Change(int cell, string amount, float share)
    {
        _cells[cell].Amount.Text = amount;
        _cells[cell].Bar.Value = share;
    }

    public void Layout() => _window.UpdateLayout();

    public void Draw()
    {
        // No main loop is running, so queued jobs have to be run here, before the tick that
        // renders their results.
        Dispatcher.UIThread.RunJobs();
        AvaloniaHeadlessPlatform.ForceRenderTimerTick();
    }

    Border Cell(int i)
    {
        var icon = new Image { Source = _icon, Width = Scene.Icon.Width, Height = Scene.Icon.Height };
        var (name, amount) = (Text(Scene.NameOf(i)), Text(Scene.AmountOf(i)));
        var bar = new ProgressBar { Maximum = 1, Value = 0.5, Width = Scene.Bar.Width, Height = Scene.Bar.Height, Template = s_barTemplate };
        _cells[i] = (amount, bar);
        var canvas = new Canvas
        {
            Children = { At(icon, (Scene.Icon.X, Scene.Icon.Y)), At(name, Scene.Name), At(amount, Scene.Amount), At(bar, (Scene.Bar.X, Scene.Bar.Y)) },
        };
        return new Border { Background = s_panel, BorderBrush = s_border, BorderThickness = new Thickness(1), Child = canvas };
    }

    static TextBlock Text(string text) => new() { Text = text, FontFamily = s_font, FontSize = Scene.FontSize, Foreground = s_text };

    static Control At(Control control, (int X, int Y) place)
    {
        Canvas.SetLeft(control, place.X);
        Canvas.SetTop(control, place.Y);
        return control;
    }

    static IBrush Brush(uint color) => new ImmutableSolidColorBrush(Color.FromUInt32(color));
}
