namespace Tormalyn;

// These attributes only document types and fields for programmers. The game never reads them.

/// <summary>Marks a type that is the root of a save file.</summary>
public sealed class MetaAttribute : Attribute;

/// <summary>Marks a field that isn't saved.</summary>
public sealed class IgnoreAttribute : Attribute;

/// <summary>Marks a field or type that the game no longer uses.</summary>
public sealed class DeprecatedAttribute : Attribute;

/// <summary>Marks a value that is worth watching while the game runs.</summary>
public sealed class ShowAttribute : Attribute;

/// <summary>Explains a field to the people who edit its value.</summary>
public sealed class NoteAttribute(string value) : Attribute
{
    public string Value = value;
}

public enum DisplayTypes { None, Splitter }

/// <summary>Gives an editor a layout hint for a field.</summary>
public sealed class DisplayAttribute(DisplayTypes value) : Attribute
{
    public DisplayTypes Value = value;
}

public sealed class ParseCallbackAttribute : Attribute;
