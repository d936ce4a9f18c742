namespace Tarvenor.Ui.Screens.Temples;

/// <summary>Positions of the tiles and connectors in a research tree. Vertical distances count down from the top of a row.</summary>
static class TreeLayout
{
    public const int COLUMNS = 4;
    public const float ROW = 208, TILE = 112, TILE_TOP = 8, NAME_TOP = 134;
    /// <summary>The heights at which a connector starts, below the parent's name, and turns sideways.</summary>
    public const float LINE_START = 180, LINE_TURN = 196;

    /// <summary>The horizontal centre of a tile, as a fraction of the tree's width. Rows are centred.</summary>
    public static float Middle(int index, int count) => 0.5f + (index - (count - 1) / 2f) / COLUMNS;
}
