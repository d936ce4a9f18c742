/*
 * Grows a random tree of boxes with layout components, changes it for many rounds, and compares
 * two snapshots in each. The first is taken after a normal frame, the second after all the boxes
 * were marked and another frame has passed. A difference means that some change did not mark
 * everything it affects. The seed decides all the choices, so a failing case can be repeated.
 */
namespace Tarvenor.Engine.Tests.Ui;

/// <summary>The layout system only updates marked elements. After random changes, a complete update must not change anything.</summary>
public sealed class LayoutUpkeepTests : RigTest
{
    /// <summary>
    /// The canvas stays at index 0. Objects are only added, so an index stays valid.
    /// </summary>
    readonly List<SceneObject> _objects = [Canvas(1000, 1000)];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Looking_at_everything_again_changes_nothing(int seed)
    {
        var rng = new Rng(seed);
        for (int i = 0; i < 30; i++) Add(rng);
        for (int round = 0; round < 40; round++)
        {
            var done = new List<int>();
            // One to three changes, as the upper bound is exclusive. Their kinds are kept for the
            // message of a failure.
            for (int i = rng.Range(1, 4); i > 0; i--) done.Add(Change(rng));
            Rig.Step();
            var kept = Places();
            foreach (var o in _objects) Layouts.MarkDirty(o.Rect!);
            Rig.Step();
            var anew = Places();
            Assert.True(kept.SequenceEqual(anew),
                $"round {round}, after {string.Join(' ', done)}\nkept: {string.Join('\n', kept.Except(anew))}\nanew: {string.Join('\n', anew.Except(kept))}");
        }
    }

    SceneObject Any(Rng rng) => _objects[rng.Range(0, _objects.Count)];

    void Add(Rng rng)
    {
        // Any earlier object can be the parent, also an inactive one or one without a layout.
        var o = Box($"o{_objects.Count}", Any(rng), rng.Range(5, 90), rng.Range(5, 90));
        _objects.Add(o);
        switch (rng.Range(0, 4))
        {
            case 0:
                o.Add<VerticalLayout>(g =>
            {
                g.Spacing = 2;
                g.Padding = new(1);
                g.FillsBreadth = rng.Range(0, 2) == 0;
                g.ChildAlign = (Align)rng.Range(0, 9);
            }); break;
            case 1:
                o.Add<HorizontalLayout>(g =>
            {
                g.Spacing = 2;
                g.Padding = new(1);
                g.FillsBreadth = rng.Range(0, 2) == 0;
                g.ChildAlign = (Align)rng.Range(0, 9);
            }); break;
            case 2: o.Add<LayoutElement>(); break;
        }
        if (rng.Range(0, 4) == 0) o.Add<SizeFitter>(f => f.Horizontal = rng.Range(0, 2) == 0 ? SizeFit.Free : SizeFit.Preferred);
    }

    int Change(Rng rng)
    {
        var o = Any(rng);
        // The canvas only gets new children. Switching it off would empty both snapshots, and they
        // would then agree without proving anything.
        int kind = o == _objects[0] ? 0 : rng.Range(0, 8);
        switch (kind)
        {
            case 0: Add(rng); break;
            case 1: o.SetActive(!o.ActiveSelf); break;
            case 2: o.Rect!.SizeDelta = new(rng.Range(5, 90), rng.Range(5, 90)); break;
            case 3: o.Transform.SiblingIndex = 0; break;
            // Does nothing on an object without the component, but its kind is still reported. A
            // value of -1 takes the wish back.
            case 4: if (o.Get<LayoutElement>() is { } e) e.PreferredHeight = rng.Range(-1, 50); break;
            case 5: if (o.Get<LayoutElement>() is { } f) f.FlexibleWidth = rng.Range(-1, 2); break;
            case 6: if (o.Get<LineLayout>() is { } g) g.Spacing = rng.Range(0, 9); break;
            case 7: if (o.Get<LayoutElement>() is { } h) h.Ignore = !h.Ignore; break;
        }
        return kind;
    }

    /// <summary>
    /// Inactive objects are left out, and rounding to two decimals hides tiny differences in the
    /// arithmetic.
    /// </summary>
    string[] Places() => [.. _objects.Where(o => o.ActiveInHierarchy).Select(o => $"{o.Name} {o.Rect!.AnchoredPosition:0.00} {o.Rect.Size:0.00}")];
}
