namespace Tarvenor.Engine;

/// <summary>A shelf packer for texture atlases: places rectangles side by side in rows of similar height.</summary>
sealed class Shelves(int width, int height)
{
    readonly List<(int Y, int Height, int Used)> _shelves = [];
    int _top;

    public bool TryTake(int w, int h, out int x, out int y)
    {
        (x, y) = (0, 0);
        for (int i = 0; i < _shelves.Count; i++)
        {
            var shelf = _shelves[i];
            if (shelf.Height < h || shelf.Height > h + h / 4 + 2 || shelf.Used + w > width) continue;
            _shelves[i] = shelf with { Used = shelf.Used + w };
            (x, y) = (shelf.Used, shelf.Y);
            return true;
        }
        if (_top + h > height || w > width) return false;
        _shelves.Add((_top, h, w));
        y = _top;
        _top += h;
        return true;
    }
}
