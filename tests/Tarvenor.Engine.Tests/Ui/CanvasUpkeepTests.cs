/*
 * Puts a canvas through 150 frames of random changes and checks after each that the mesh it has
 * kept up to date equals one built from nothing. A frame makes a few calls to Change, steps, and
 * takes the quads with Picture. Then it marks all as changed, frees the meshes, steps again and
 * compares. The tree itself lives on from frame to frame, so errors of the upkeep can also show up
 * as later changes meet older ones. The fixed seeds make a failure repeatable.
 */
namespace Tarvenor.Engine.Tests.Ui;

/// <summary>A canvas only updates what has changed. This test makes random changes, and compares the result with that of a complete rebuild.</summary>
public sealed class CanvasUpkeepTests : RigTest
{
    readonly SceneObject _canvas = Canvas(1000, 1000);
    readonly Texture[] _textures = [new(1, 1), new(1, 1), new(1, 1)];
    readonly List<SceneObject> _objects = [];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(171)]
    [InlineData(305)]
    public void Picture_is_the_same_as_if_it_were_built_anew(int seed)
    {
        var rng = new Rng(seed);
        _objects.Add(_canvas);
        for (int i = 0; i < 60; i++) Add(rng);
        for (int frame = 0; frame < 150; frame++)
        {
            var done = new List<string>();
            for (int i = rng.Range(1, 5); i > 0; i--) done.Add(Change(rng));
            Rig.Step();
            var kept = Picture();
            // Forces the second step to do everything again: places here, then the vertices of
            // each graphic, the space in the mesh, and the drawing order.
            foreach (var o in _objects)
            {
                o.Transform.State |= ObjectState.Stale;
                Graphic.Moved(o);
            }
            foreach (var canvas in Canvases.All)
            {
                // The copy keeps the loop valid even if marking alters the list.
                foreach (var graphic in canvas.Graphics.ToArray()) graphic.MarkMeshDirty();
                canvas.Mesh.Free();
                // The namespace is needed because the plain name Canvas means the inherited method
                // here.
                Engine.Canvas.OrderChanged(canvas.Transform);
            }
            Rig.Step();
            var anew = Picture();
            // The message gives the case numbers of the frame's changes and the quads that are in
            // one picture but not in the other.
            Assert.True(kept.SequenceEqual(anew),
                $"frame {frame}, after {string.Join(", ", done)}\nkept: {string.Join('\n', kept.Except(anew))}\nanew: {string.Join('\n', anew.Except(kept))}");
        }
    }

    /// <summary>
    /// The upper end of Range is excluded, so the index stays within the list. The canvas can be
    /// picked too.
    /// </summary>
    SceneObject Any(Rng rng) => _objects[rng.Range(0, _objects.Count)];

    void Add(Rng rng)
    {
        var o = Box("b", Any(rng), rng.Range(5, 90), rng.Range(5, 90));
        o.Rect!.AnchoredPosition = new(rng.Range(-300, 300), rng.Range(-300, 300));
        // About two in three boxes get an image. The others are plain parents.
        if (rng.Range(0, 3) > 0) o.Add<RawImage>().Texture = _textures[rng.Range(0, 3)];
        _objects.Add(o);
    }

    string Change(Rng rng)
    {
        var o = Any(rng);
        // The root canvas gets nothing but new children, so it is not hidden, moved or destroyed.
        // For other objects, 0 and 17 to 29 also reach the default case: 14 of 30 numbers add a
        // box, which makes up for the branches that case 2 removes.
        int kind = o == _canvas ? 0 : rng.Range(0, 30);
        switch (kind)
        {
            default: Add(rng); break;
            case 1: o.SetActive(!o.ActiveSelf); break;
            case 2:
                Life.Destroy(o);
                // The objects below go with their parent, so they must leave the list as well, or
                // Any would pick destroyed ones.
                _objects.RemoveAll(c => c == o || IsBelow(c.Transform, o.Transform));
                break;
            case 3:
                var parent = Any(rng);
                // An object must not move below itself or one of its own descendants, as that
                // would close a ring. Such a pick changes nothing.
                if (parent != o && !IsBelow(parent.Transform, o.Transform)) o.Transform.SetParent(parent.Transform, rng.Range(0, 2) == 0);
                break;
            case 4: o.Transform.SiblingIndex = rng.Range(0, 3); break;
            case 5: o.Rect!.AnchoredPosition += new Vector2(rng.Range(-50, 50), 3); break;
            case 6: o.Rect!.SizeDelta = new(rng.Range(5, 90), rng.Range(5, 90)); break;
            case 7: o.Transform.LocalAngles = new(0, 0, rng.Range(0, 4) * 45); break;
            case 8: o.GetOrAdd<CanvasGroup>().Alpha = rng.Range(0, 5) / 4f; break;
            case 9: Toggle<Canvas>(o); break;
            case 10: Toggle<RectMask>(o); break;
            case 11: if (o.Get<Graphic>() != null) Toggle<ShapeMask>(o); break;
            case 12: if (o.Get<Graphic>() is { } graphic) graphic.Enabled = !graphic.Enabled; break;
            case 13: if (o.Get<RawImage>() is { } image) image.Texture = _textures[rng.Range(0, 3)]; break;
            case 14: if (o.Get<Canvas>() is { } canvas) canvas.OverrideSorting = !canvas.OverrideSorting; break;
            case 15: o.Rect!.Pivot = new(rng.Range(0, 3) / 2f); break;
            // Destroys the component, where case 9 merely switches it on and off.
            case 16: if (o.Get<Canvas>() is { } removed) Life.Destroy(removed); break;
        }
        return $"{kind}";
    }

    static void Toggle<T>(SceneObject o) where T : Component, new()
    {
        // The first call adds the component, and later ones flip whether it is enabled.
        if (o.Get<T>() is { } there) there.Enabled = !there.Enabled;
        else o.Add<T>();
    }

    static bool IsBelow(Transform? t, Transform above)
    {
        // The walk starts at t itself, so an object counts as being below itself.
        for (; t != null; t = t.Parent)
            if (t == above) return true;
        return false;
    }

    /// <summary>Returns all quads with an area, in any order.</summary>
    string[] Picture()
    {
        var quads = new List<string>();
        foreach (var draw in Canvases.Roots.SelectMany(r => r.Draws))
        {
            var vertices = draw.Canvas.Mesh.Vertices.Slice(draw.FirstQuad * 4, draw.QuadCount * 4);
            var placement = draw.Canvas.Placement;
            for (int i = 0; i < vertices.Length; i += 4)
            {
                // Corners 0 and 2 of a quad lie opposite each other. They are compared after the
                // canvas's placement, so that it does not matter which part of a move is kept in
                // the vertices.
                Vector3 a = Vector3.Transform(vertices[i].Position, placement), b = Vector3.Transform(vertices[i + 2].Position, placement);
                // Quads without extent are unused space in the mesh, which may differ between the
                // two pictures.
                if (Vector3.Distance(a, b) < 0.01f) continue;
                // Small negative numbers are printed as "-0.0", which would differ from "0.0"
                // without the replacement.
                quads.Add(($"{a.X:0.0} {a.Y:0.0} {b.X:0.0} {b.Y:0.0} alpha {vertices[i].Alpha:0.00} texture {Array.IndexOf(_textures, draw.Texture)} "
                    + $"clip {draw.Clip?.SceneObject.InstanceId} masks {draw.Masks} {draw.Step}").Replace("-0.0 ", "0.0 "));
            }
        }
        // Kept and new meshes may hold the same quads in a different order, so the order is taken
        // out of the comparison. Ordinal sorting does not depend on the culture.
        quads.Sort(StringComparer.Ordinal);
        return [.. quads];
    }
}
