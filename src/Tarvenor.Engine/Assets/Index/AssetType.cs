namespace Tarvenor.Engine;

/// <summary>The type of object that is created from an entry of a bundle's index.</summary>
public enum AssetType
{
    Texture, Sprite, Material, Mesh, AnimationClip, AnimatorController, Sound, Font,
    /// <summary>The file's unchanged text or bytes.</summary>
    Text,
    /// <summary>A JSON file that is deserialised into a class.</summary>
    Data,
    /// <summary>Has no file, because a builder class creates it.</summary>
    Template,
    /// <summary>A baked skeletal animation.</summary>
    Poses,
}
