namespace Tarvenor.Core;

/// <summary>One copy of each material, for all who want to change it together and leave the asset alone. The copies live as long as the program.</summary>
public static class MaterialInstanceCache
{
    static readonly Dictionary<int, Material> s_instanceIdMaterialMap = [];

    static MaterialInstanceCache() => Statics.OnReset(s_instanceIdMaterialMap.Clear);

    public static Material? GetSharedInstance(Material? material)
    {
        if (material.OrNone() is not { } source) return null;
        return s_instanceIdMaterialMap.GetValueOrDefault(source.InstanceId).OrNone() ?? (s_instanceIdMaterialMap[source.InstanceId] = new(source));
    }
}
