namespace Tarvenor.Engine;

/// <summary>Layers of objects, by which cameras and raycasts select them.</summary>
public static class Layers
{
    public const int Default = 0, Ui = 5, GuardianView = 8, Terrain = 16;
    public const int All = -1;

    static readonly (string Name, int Id)[] s_names = [("Default", Default), ("UI", Ui), ("GuardianView", GuardianView), ("Terrain", Terrain)];

    public static int Id(string name)
    {
        foreach (var layer in s_names)
            if (layer.Name == name) return layer.Id;
        throw new KeyNotFoundException($"no layer \"{name}\"");
    }

    /// <summary>Returns the layer's bit in a culling mask.</summary>
    public static int Bit(int layer) => 1 << layer;
}
