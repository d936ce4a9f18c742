using System.Runtime.CompilerServices;

namespace Tarvenor.Core;

/// The number of a member, for code that does not know its enumeration. Nothing is boxed.
public static class EnumInt32ToInt
{
    /// Throws for an enumeration that has not 32 bits.
    public static int Convert<TEnum>(TEnum value) where TEnum : struct, Enum => Unsafe.BitCast<TEnum, int>(value);
}
