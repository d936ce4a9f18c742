/*
 * Find walks a canvas's sorted graphics and marks together and keeps one draw open. Continues
 * decides whether the next graphic extends it; otherwise Close adds it to the list and a new one
 * begins. A mark also closes it, so that nested canvases and mask ends keep their place in the
 * order.
 */
namespace Tarvenor.Engine;

/// <summary>Merges consecutive graphics with the same rendering state into draws.</summary>
static class CanvasDraws
{
    public static void Find(Canvas canvas, List<Graphic> graphics, List<CanvasOrder.Mark> marks, List<CanvasDraw> into)
    {
        into.Clear();
        CanvasDraw open = default;
        int end = 0, mark = 0;
        // Goes one step past the last graphic to reach marks that stand behind it.
        for (int i = 0; i <= graphics.Count; i++)
        {
            // Needs marks sorted by At: one that was passed over would block those after it.
            for (; mark < marks.Count && marks[mark].At == i; mark++)
            {
                Close(ref open, end, into);
                into.Add(Of(marks[mark], canvas));
            }
            if (i == graphics.Count) break;
            var graphic = graphics[i];
            var range = graphic.Range;
            if (range.Room == 0) continue;
            if (!Continues(open, graphic))
            {
                Close(ref open, end, into);
                open = new(canvas, range.Start / 4, 0, graphic.Look.Material, graphic.Look.Texture ?? Texture.White,
                    graphic.Around.Clip, graphic.Around.Masks, StepOf(graphic));
            }
            // Four vertices make a quad. If a draw starts at vertex 8 and its last graphic has
            // Start 16 and Room 8, then FirstQuad is 2, end is 6 and QuadCount is 4.
            end = (range.Start + range.Room) / 4;
        }
        Close(ref open, end, into);
    }

    /// <summary>Compares the fields directly, because record equality takes most of the time here.</summary>
    static bool Continues(in CanvasDraw open, Graphic next) =>
        open.Material == next.Look.Material && open.Texture == (next.Look.Texture ?? Texture.White) && open.Clip == next.Around.Clip &&
        open.Masks == next.Around.Masks && open.Step == MaskStep.None && !next.IsBorder;

    static void Close(ref CanvasDraw open, int end, List<CanvasDraw> into)
    {
        // A default draw has no canvas, so closing when nothing is open adds nothing.
        if (open.Canvas != null) into.Add(open with { QuadCount = end - open.FirstQuad });
        open = default;
    }

    static CanvasDraw Of(in CanvasOrder.Mark mark, Canvas canvas)
    {
        if (mark.Nested != null) return new(mark.Nested, 0, 0, null!, null!, null, 0, MaskStep.None);
        var shape = mark.Shape!;
        // Uses the mask's own quads again, this time with the closing step.
        return new(canvas, shape.Range.Start / 4, shape.Range.Room / 4, shape.Look.Material,
            shape.Look.Texture ?? Texture.White, shape.Around.Clip, mark.Masks, MaskStep.Close);
    }

    static MaskStep StepOf(Graphic graphic)
    {
        if (!graphic.IsBorder) return MaskStep.None;
        return graphic.Get<ShapeMask>() is not { IsActiveAndEnabled: true } mask ? MaskStep.None : mask.ShowShape ? MaskStep.Open : MaskStep.OpenHidden;
    }
}
