namespace Tarvenor.Content.Drawing;

/// <summary>A shelf packer for square pages: places pictures in rows, sorted by height.</summary>
sealed class Shelves(int side)
{
    int _page, _x, _top, _height;

    /// <summary>Must be called in the order of decreasing height.</summary>
    public (int Page, int X, int Y) Place(int width, int height)
    {
        if (width > side || height > side) throw new ArgumentException($"a picture of {width} × {height} does not fit on a page");
        if (_x + width > side)
        {
            _x = 0;
            _top = _top + _height;
            _height = 0;
        }
        if (_top + height > side)
        {
            _page = _page + 1;
            _x = 0;
            _top = 0;
            _height = 0;
        }
        var place = (_page, _x, _top);
        _x += width;
        _height = Math.Max(_height, height);
        return place;
    }
}
