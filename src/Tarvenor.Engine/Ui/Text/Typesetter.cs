namespace Tarvenor.Engine;

/// <summary>Calculates the position of each character. All texts share one instance, so that they allocate no memory.</summary>
sealed class Typesetter
{
    readonly TextPieces _pieces = new();
    readonly LineBreaks _breaks = new();
    readonly LinePlacer _placer;

    TextSettings _settings;
    /// <summary>The size of the box in pixels.</summary>
    Vector2 _box;
    /// <summary>The scale of the font size after the best fit.</summary>
    float _scale;

    public Typesetter() => _placer = new(_pieces);

    public void Set(ReadOnlySpan<char> text, in TextSettings settings, TextLayout into)
    {
        _settings = settings;
        _box = settings.Extents * settings.PixelsPerUnit;
        _scale = 1;
        float size = settings.BestFit ? Math.Max(1, settings.MaxSize) : settings.FontSize;
        _pieces.Read(text, settings, size);
        Break();
        if (settings.BestFit && !Fits) FindScale(size);

        into.FontSize = size * _scale * settings.PixelsPerUnit;
        into.PreferredWidth = _pieces.UnbrokenWidth() * _scale;
        into.PreferredHeight = text.Length == 0 ? 0 : _breaks.Height * _scale;
        into.HasBrokenWord = _breaks.HasBrokenWord;
        _placer.Place(text.Length, _breaks, settings, _scale, into);
    }

    bool Fits => !_breaks.HasBrokenWord && _breaks.Width * _scale <= _box.X + LineBreaks.SLACK && _breaks.Height * _scale <= _box.Y + LineBreaks.SLACK;

    /// <summary>Scaling the box by the inverse factor gives the same line breaks as scaling the text.</summary>
    void Break() => _breaks.Find(_pieces, _settings.Wrap ? _box.X / _scale : float.PositiveInfinity, Font.LineHeight * _settings.LineSpacing);

    void FindScale(float largest)
    {
        int most = (int)MathF.Ceiling(largest) - 1, least = Math.Clamp((int)MathF.Ceiling(_settings.MinSize), 1, (int)largest);
        while (least < most)
        {
            int middle = (least + most + 1) / 2;
            if (FitsAt(middle / largest)) least = middle;
            else most = middle - 1;
        }
        FitsAt(least / largest);
    }

    bool FitsAt(float scale)
    {
        _scale = scale;
        Break();
        return Fits;
    }
}
