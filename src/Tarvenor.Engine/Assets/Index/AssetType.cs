namespace Tarvenor.Engine;

/// The type of object that is created from an entry of a bundle's index.
public enum AssetType
{
    Texture, Sprite, Material, Mesh, AnimationClip, AnimatorController, Sound, Font,
    /// The file's unchanged text or bytes.
    Text,
    /// A JSON file that is deserialised into a class.
    Data,
    /// Has no file, because a builder class creates it.
    Template,
    /// A baked skeletal animation.
    Poses,
}
