/*
 * Collects draws in parallel arrays, sorts them by key and sends runs of compatible neighbours to
 * the graphics card as instanced draws. A user calls `Clear`, then `Add` for each draw, then
 * `Draw`. `Fingerprint` belongs between `Add` and `Draw`, because sorting reorders `_keys` and
 * `_order` but leaves items and instances where they were added. The arrays only grow, so a reused
 * list soon stops allocating.
 */
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>The sorted draws of one picture of the world. Draws with the same mesh and material are batched.</summary>
sealed class DrawList
{
    readonly record struct Item(Mesh Mesh, int Part, Material Material, bool IsMirrored, Vector4[]? Bones);

    Item[] _items = new Item[64];
    InstanceData[] _instances = new InstanceData[64];
    InstanceData[] _batch = new InstanceData[64];
    ulong[] _keys = new ulong[64];
    int[] _order = new int[64];

    public int Count { get; private set; }

    /// <summary>Returns a hash of the list's contents.</summary>
    public int Fingerprint()
    {
        var hash = new HashCode();
        hash.AddBytes(MemoryMarshal.AsBytes(_instances.AsSpan(0, Count)));
        for (int i = 0; i < Count; i++)
        {
            // The mesh version and the bone values are included because both can change while the
            // mesh and the array stay the same objects.
            hash.Add(HashCode.Combine(_keys[i], _items[i].Mesh.Version));
            if (_items[i].Bones is { } bones) hash.AddBytes(MemoryMarshal.AsBytes(bones.AsSpan()));
        }
        return hash.ToHashCode();
    }

    public void Clear()
    {
        // Drops the references, so that the list does not keep meshes and materials alive.
        Array.Clear(_items, 0, Count);
        Count = 0;
    }

    /// <summary>Draws with lower keys come first. A skinned mesh has its own bone matrices and cannot be batched.</summary>
    public void Add(Mesh mesh, int part, Material material, in InstanceData instance, ulong key, Vector4[]? bones = null)
    {
        if (Count == _items.Length)
        {
            int size = Count * 2;
            Array.Resize(ref _items, size);
            Array.Resize(ref _instances, size);
            Array.Resize(ref _batch, size);
            Array.Resize(ref _keys, size);
            Array.Resize(ref _order, size);
        }
        _items[Count] = new(mesh, part, material, instance.Place.GetDeterminant() < 0, bones);
        _instances[Count] = instance;
        _keys[Count] = key;
        _order[Count] = Count;
        Count++;
    }

    /// <summary>`instead` and `skinnedInstead` replace the materials of all meshes.
    /// Use `mirrored` for a reflected view, in which front faces are reversed.</summary>
    public void Draw(Material? instead = null, Material? skinnedInstead = null, bool mirrored = false, ShaderReplacement? replacement = null)
    {
        Array.Sort(_keys, _order, 0, Count);
        Material? current = null;
        for (int from = 0, to; from < Count; from = to)
        {
            var item = _items[_order[from]];
            if (instead != null) item = item with { Material = item.Bones == null ? instead : skinnedInstead ?? instead };
            // An item belongs to its own run, so `to` always advances. Only neighbours merge:
            // sorted as A, A, B, A, the draws form three batches.
            for (to = from; to < Count && Belongs(item, _items[_order[to]], instead != null); to++) _batch[to - from] = _instances[_order[to]];
            if (replacement?.Draws(item.Mesh, item.Material) == false) continue;

            var mesh = item.Mesh.OnCard();
            mesh.SetInstances(MemoryMarshal.AsBytes(_batch.AsSpan(0, to - from)));
            int first = item.Mesh.FirstCorner(item.Part), count = item.Mesh.Triangles(item.Part).Length;
            int passes = replacement == null ? item.Material.Shader.Text.Passes : 1;
            for (int pass = 0; pass < passes; pass++)
            {
                var program = replacement?.Program(skinned: item.Bones != null) ?? ShaderProgram.Of(item.Material, pass);
                // The previous batch's setup is reused only for the same material with a single
                // pass; several passes or a replacement may have left another program active.
                if (item.Material != current || passes > 1 || replacement != null) program.Use(item.Material);
                if (item.Bones != null) Host.Gpu.Set(program.BonesSlot, item.Bones);
                // A mirrored object in a mirrored view is reversed twice, so its front faces are
                // normal again.
                program.Turn(item.IsMirrored != mirrored);
                Host.Gpu.Draw(mesh, first, count, to - from);
            }
            current = item.Material;
        }
    }

    /// <summary>
    /// Bones are compared by reference: unskinned items match as null, while figures with separate
    /// pose arrays stay apart. Mirrored items need their own batch because the facing is set once
    /// per draw.
    /// </summary>
    static bool Belongs(in Item a, in Item b, bool anyMaterial) =>
        a.Mesh == b.Mesh && a.Part == b.Part && a.Bones == b.Bones && a.IsMirrored == b.IsMirrored && (anyMaterial || a.Material == b.Material);
}
