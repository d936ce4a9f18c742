namespace Tarvenor.Benchmarks;

/// <summary>A grid of cells, 20 in a row, all visible. A cell is five elements: a panel with border and background, and on it, at fixed places, an icon,
/// two labels (name, amount) and a progress bar. 2,000 cells are 10,000 elements.</summary>
static class Scene
{
    public const int Columns = 20, CellWidth = 160, CellHeight = 48, FontSize = 12;
    public const uint PanelColor = 0xFF20303A, BorderColor = 0xFF8A7340, TextColor = 0xFFF0E6D0, BarColor = 0xFF3FA66A, TrackColor = 0xFF101820;

    public static readonly (int X, int Y, int Width, int Height) Icon = (8, 8, 32, 32), Bar = (48, 38, 104, 5);
    public static readonly (int X, int Y) Name = (48, 3), Amount = (48, 19);

    static readonly string[] s_amounts = [.. Enumerable.Range(0, 10_000).Select(n => $"{10_000 + n * 9} / 99999")];

    public static int Rows(int cells) => (cells + Columns - 1) / Columns;
    public static string NameOf(int cell) => $"Archers {cell:0000}";
    public static string AmountOf(int value) => s_amounts[value % s_amounts.Length];
}
