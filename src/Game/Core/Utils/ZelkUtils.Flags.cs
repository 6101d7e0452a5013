/*
 * Combines reflection's own search flags with extra options in one immutable 64-bit mask. Named
 * masks are built from single bits with the operators, queried with the IsSet family and changed
 * with the SetIf family, which returns new values. A mask converts implicitly to BindingFlags, so
 * it can go straight into reflection calls, but this drops the extra options: code that honors
 * them must test them on the Flags value.
 */
using System.Reflection;

namespace Tormalyn;

public static partial class ZelkUtils
{
    /// <summary>
    /// Selects which members of a type to search for. The lower 32 bits are those of <see cref="BindingFlags"/>, and
    /// the higher bits are additional options.
    /// </summary>
    public readonly record struct Flags(long flags)
    {
        /// <summary>
        /// Static initializers run in textual order, so a combination must stand below the masks it
        /// uses, or it would read them as 0. Default differs from default(Flags), which equals
        /// None.
        /// </summary>
        public static readonly Flags
            None = default,
            IgnoreCase = BindingFlags.IgnoreCase,
            DeclaredOnly = BindingFlags.DeclaredOnly,
            Instance = BindingFlags.Instance,
            Static = BindingFlags.Static,
            Public = BindingFlags.Public,
            NonPublic = BindingFlags.NonPublic,
            ExactBinding = BindingFlags.ExactBinding,
            PartialNameMatch = new(1L << 32),
            TrimExplicitlyImplemented = new(1L << 33),
            ExcludeExplicitlyImplemented = new(1L << 34),
            ExcludeBackingMembers = new(1L << 35),
            IgnoreParameterModifiers = new(1L << 36),
            ExcludeHiddenMembers = new(1L << 37),
            AnyVisibility = Public | NonPublic,
            InstancePublic = Public | Instance,
            InstancePrivate = NonPublic | Instance,
            InstanceAnyVisibility = AnyVisibility | Instance,
            StaticPublic = Public | Static,
            StaticPrivate = NonPublic | Static,
            StaticAnyVisibility = AnyVisibility | Static,
            InstancePublicDeclaredOnly = InstancePublic | DeclaredOnly,
            InstancePrivateDeclaredOnly = InstancePrivate | DeclaredOnly,
            InstanceAnyDeclaredOnly = InstanceAnyVisibility | DeclaredOnly,
            StaticPublicDeclaredOnly = StaticPublic | DeclaredOnly,
            StaticPrivateDeclaredOnly = StaticPrivate | DeclaredOnly,
            StaticAnyDeclaredOnly = StaticAnyVisibility | DeclaredOnly,
            StaticInstanceAnyVisibility = InstanceAnyVisibility | Static,
            Default = InstanceAnyVisibility,
            AllMembers = StaticInstanceAnyVisibility;

        /// <summary>
        /// Must stay below the named masks, since it reads them during initialization. The zero
        /// value of BindingFlags is left out because IsSet is true for an empty mask, so its name
        /// would appear in every string.
        /// </summary>
        static readonly (string Name, Flags Value)[] flagNames =
        [
            .. Enum.GetValues<BindingFlags>()
                .Where(static flag => flag != 0)
                .Select(static flag => ($"{flag}", (Flags)flag)),
            (nameof(PartialNameMatch), PartialNameMatch),
            (nameof(TrimExplicitlyImplemented), TrimExplicitlyImplemented),
            (nameof(ExcludeExplicitlyImplemented), ExcludeExplicitlyImplemented),
            (nameof(ExcludeBackingMembers), ExcludeBackingMembers),
            (nameof(IgnoreParameterModifiers), IgnoreParameterModifiers),
            (nameof(ExcludeHiddenMembers), ExcludeHiddenMembers),
        ];

        public static Flags operator |(Flags f1, Flags f2) => new(f1.flags | f2.flags);
        public static Flags operator &(Flags f1, Flags f2) => new(f1.flags & f2.flags);
        /// <summary>
        /// Clears bits instead of subtracting numbers: 52 - 32 gives 20, and 20 - 32 still gives
        /// 20.
        /// </summary>
        public static Flags operator -(Flags f1, Flags f2) => new(f1.flags & ~f2.flags);

        /// <summary>
        /// Needs all bits of the mask: InstancePublic.IsSet(AnyVisibility) is false because
        /// NonPublic is missing, while IsAnySet is true. For None, IsSet is true and IsAnySet is
        /// false.
        /// </summary>
        public bool IsSet(Flags mask) => (this & mask) == mask;
        public bool IsAnySet(Flags mask) => !IsNotSet(mask);
        public bool IsNotSet(Flags mask) => (this & mask) == None;

        public static Flags SetIf(Flags flags, Flags mask, bool condition) => condition ? flags | mask : flags;
        /// <summary>
        /// Unlike SetIf, clears the mask if the condition is false, so the previous state of these
        /// bits doesn't matter.
        /// </summary>
        public static Flags SetOnlyIf(Flags flags, Flags mask, bool condition) =>
            condition ? flags | mask : flags - mask;
        public static Flags ClearIf(Flags flags, Flags mask, bool condition) => condition ? flags - mask : flags;

        public static implicit operator Flags(BindingFlags m) => new((int)m);
        public static explicit operator Flags(long m) => new(m);
        /// <summary>
        /// The cast to int keeps the lower 32 bits, so PartialNameMatch alone becomes 0.
        /// </summary>
        public static implicit operator BindingFlags(Flags m) => (BindingFlags)(int)m.flags;
        public static implicit operator long(Flags m) => m.flags;

        /// <summary>Returns the names of all flags that are set, in alphabetical order.</summary>
        public override string ToString()
        {
            // A lambda in a struct can't capture "this", so it uses a copy.
            var self = this;
            var setNames = flagNames.Where(flag => self.IsSet(flag.Value)).Select(static flag => flag.Name);
            return string.Join(" | ", setNames.Order(StringComparer.Ordinal));
        }
    }
}
