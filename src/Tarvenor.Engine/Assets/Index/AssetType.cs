namespace Tarvenor.Engine;

/// What an entry of a bundle's index becomes when it is loaded.
public enum AssetType
{
    Texture, Sprite, Material, Mesh, AnimationClip, AnimatorController, Sound, Font,
    /// Text or bytes, handed over as they stand.
    Text,
    /// A JSON file that is read into a class of its own.
    Data,
    /// Has no file: a builder class makes it out of other assets.
    Template,
    /// A baked skeletal animation.
    Poses,
}
